import { CorpsRankTopItem } from '#features/ranking/view/CorpsRankTopItem';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, countdown, image, label, medalButton, redDot, row, stack, view } from '#ui/layout/pieces';
import { CorpsMatchDuelSideItem } from './CorpsMatchDuelSideItem';

const PICTURE = { w: 560, h: 328 };

export const CorpsMatchDuelWinH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.CORPS_MATCH),
    timeTF: countdown('$1', { w: 560, color: Look.cinnabar }),
    descTF: label('', { w: 560 }),
    stageBox: stack(
      {},
      {
        versusBox: box(PICTURE, {
          fieldImg: image('ui_banner_purple', { x: 0, y: 0, ...PICTURE }),
          swordsImg: image('ui_emblem_crossed-swords', { x: 0, y: 40, w: 128, h: 128 }),
          flag1: view(() => CorpsMatchDuelSideItem, { x: -168, y: 4 }),
          flag2: view(() => CorpsMatchDuelSideItem, { x: 168, y: 4 }),
        }),
        podiumBox: box(PICTURE, {
          hillsImg: image('img_phb_banner', { x: 0, y: 0, ...PICTURE }),
          corps2: view(() => CorpsRankTopItem, { x: -184, y: -24 }),
          corps3: view(() => CorpsRankTopItem, { x: 184, y: -24 }),
          corps1: view(() => CorpsRankTopItem, { x: 0, y: 8 }),
        }),
      },
    ),
    buttonBox: row(
      { w: 560, h: 128, gap: 72 },
      {
        reportBtn: medalButton('战报', { emblem: 'scroll-unfurled', isOnPaper: true }),
        rankBtn: medalButton('排行', { emblem: 'podium-winner', isOnPaper: true }),
        rewardBtn: medalButton('奖励', { emblem: 'bronze-cup', isOnPaper: true }, { rewardRed: redDot() }),
      },
    ),
    challegeBtn: button('进攻', { main: true, w: 280, h: 88 }, { dueRed: redDot() }),
  },
  { gap: 20 },
);

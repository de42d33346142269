import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  countdown,
  image,
  label,
  medalButton,
  redDot,
  repeat,
  row,
  title,
  view,
} from '#ui/layout/pieces';
import { CorpsGatherBtn } from '../../notice/CorpsGatherBtn';
import { CorpsMatchFortressItem } from './CorpsMatchFortressItem';
import { WAR_LAND } from './warLand';

const onPlate = { color: Look.paper, size: TypeSize.normal };
const guild = (x: number, align: 'left' | 'right') => ({ x, y: 40, w: 272, align, size: TypeSize.large }) as const;
const star = (x: number, align: 'left' | 'right') => ({ x, y: 4, w: 120, align, ...onPlate }) as const;

export const CorpsMatchFortressSceneH = bind(CBaseScene, {
  landImg: image(WAR_LAND.picture, { x: 0, y: 0, w: WAR_LAND.w, h: WAR_LAND.h }),
  fortressBox: repeat(() => CorpsMatchFortressItem, { flow: 'box', x: 0, y: 0, w: WAR_LAND.w, h: 0 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.CORPS_MATCH }),
  sidesBox: backed(
    box(
      { wcenterX: 0, wtop: 96, w: 688, h: 136 },
      {
        owerNameTF: title('', { ...guild(-320, 'left'), color: Look.gold }),
        owerStarImg: image('img_common_xx02', { x: -304, y: 4, w: 32, h: 32 }),
        owerStarTF: label('', star(-280, 'left')),
        swordsImg: image('ui_emblem_crossed-swords', { x: 0, y: 16, w: 80, h: 80 }),
        opponentNameTF: title('', { ...guild(320, 'right'), color: '#e58a7a' }),
        opponentStarImg: image('img_common_xx02', { x: 304, y: 4, w: 32, h: 32 }),
        opponentStarTF: label('', star(280, 'right')),
        timeTF: countdown('$1', { x: -320, y: -44, w: 360, align: 'left', ...onPlate }),
        restTF: label('', { x: 320, y: -44, w: 272, align: 'right', ...onPlate }),
      },
    ),
    LookPicture.plate,
  ),
  sideBox: column(
    { wleft: 16, wtop: 256, w: 104, gap: 40 },
    {
      buffBtn: medalButton('防御加成', { emblem: 'upgrade' }),
      attackBtn: medalButton('全军出击', { emblem: 'rally-the-troops' }),
    },
  ),
  officerBox: column(
    { wright: 16, wtop: 256, w: 176, gap: 40 },
    {
      gatherView: view(() => CorpsGatherBtn),
      oneKeyDefendBtn: medalButton('布防', { emblem: 'checked-shield' }, { defendRed: redDot() }),
    },
  ),
  buttonBox: row(
    { wcenterX: 0, wbottom: 56, gap: 24 },
    {
      closeBtn: closeButton(),
      reportBtn: medalButton('战报', { emblem: 'scroll-unfurled' }),
      strongholdBtn: button('查看敌方', { main: true, w: 240, h: 88 }),
      rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
      rewardBtn: medalButton('奖励', { emblem: 'bronze-cup' }, { rewardRed: redDot() }),
    },
  ),
});

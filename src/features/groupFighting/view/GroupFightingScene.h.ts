import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint, seasonPlate } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  image,
  label,
  medalButton,
  progress,
  row,
  view,
} from '#ui/layout/pieces';
import { GroupFightingStageItem } from './GroupFightingStageItem';

/** Below the scene's head and the news. */
const TIME_TOP = 136;

/** On the ground of the backdrop. */
const place = (x: number, wbottom: number, scale: number) => view(() => RankTopItem, { wcenterX: x, wbottom, scale });

export const GroupFightingSceneH = bind(CBaseScene, {
  bgImg: image('backdrop_jiangnan_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  timeBox: seasonPlate({ wcenterX: 0, wtop: TIME_TOP, w: 360 }),
  topTwo: place(-216, 684, 1.1),
  topThree: place(216, 684, 1.1),
  topOne: place(0, 720, 1.2),
  sheetBox: backed(
    column(
      { wcenterX: 0, wbottom: 184, w: 640, h: 484, gap: 8, pad: [24, 40, 24, 40] },
      {
        stageItem: view(() => GroupFightingStageItem),
        segmentNameTF: label('', { w: 400, size: TypeSize.title }),
        proBox: box({ w: 368, h: 28 }, { scoreProgress: progress({ x: 0, y: 0, w: 368, h: 28 }) }),
        scoreProgressTF: label('', { w: 520, size: TypeSize.small, color: Look.fadedInk }),
        attemptBox: row(
          { h: 48, gap: 16, live: true },
          {
            freeTimeTF: label('', { color: Look.jade }),
            costTimeTF: label(''),
            costBox: view(() => CostItemComp),
          },
        ),
      },
    ),
    LookPicture.window,
  ),
  leftBox: column(
    { wcenterX: -248, wbottom: 372, gap: 48 },
    {
      rewardDetailBtn: medalButton(
        '段位礼',
        { emblem: 'present', isOnPaper: true },
        { firstRed: redPoint(RedPointId.GROUP_FIGHTING_FIRST_REWARD) },
      ),
      worshipBtn: medalButton(
        '膜拜',
        { emblem: 'prayer', isOnPaper: true },
        { worshipRed: redPoint(RedPointId.GROUP_FIGHTING_WROSHIP) },
      ),
    },
  ),
  rightBox: column(
    { wcenterX: 248, wbottom: 372, gap: 48 },
    {
      rewardBtn: medalButton(
        '奖励',
        { emblem: 'open-treasure-chest', isOnPaper: true },
        { dailyRed: redPoint(RedPointId.GROUP_FIGHTING_DAILY_REW) },
      ),
      reportBtn: medalButton('战报', { emblem: 'scroll-brush', isOnPaper: true }),
    },
  ),
  buttonBox: row(
    { wcenterX: 0, wbottom: 40, gap: 24, live: true },
    {
      closeBtn: closeButton(),
      rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
      matchBtn: button('匹配', { main: true, w: 240, h: 88, size: TypeSize.title }),
      shortcutBtn: medalButton('快捷', { emblem: 'wingfoot' }),
      shopBtn: medalButton('商店', { emblem: 'shop' }),
    },
  ),
});

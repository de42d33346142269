import { RankItem } from '#features/ranking/view/RankItem';
import { DateUtil } from '#framework/time/DateUtil';
import { CostItemComp } from '#model/cell/CostItemComp';
import { rewardRow } from '#model/cell/pieces';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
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
  progress,
  redDot,
  repeat,
  scroll,
  title,
  view,
} from '#ui/layout/pieces';
import { CorpsTrialBossHeadItem } from './CorpsTrialBossHeadItem';

/** Room beside the first and the last head, so that they can stand in the middle, too. */
const ENDS = 296;

export const CorpsTrialSceneH = bind(CBaseScene, {
  bgImg: backdrop('bg_battle_drill_yard'),
  modelSpine: box({ x: 40, y: -120, scale: 1.6 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  levelsImg: image('ui_mask', { wcenterX: 0, wtop: 96, w: 720, h: 216, stretch: true, alpha: 0.45 }),
  levelPanel: scroll(
    { horizontal: true, wleft: 0, wright: 0, wtop: 128, h: 176 },
    { contentBox: repeat(() => CorpsTrialBossHeadItem, { flow: 'row', gap: 0, pad: [0, ENDS, 0, ENDS], live: true }) },
  ),
  rankBox: backed(
    column(
      { wleft: 16, wtop: 328, w: 304, gap: 0, pad: [12, 8, 12, 8] },
      {
        rankTitleTF: title('伤害榜', { size: TypeSize.large, color: Look.gold }),
        rankList: repeat(() => RankItem, { gap: 0, h: 120 }),
      },
    ),
    LookPicture.tips,
  ),
  limitTimeRewBtn: medalButton('击杀奖励', { emblem: 'locked-chest', wright: 24, wtop: 328 }),
  rewTimeTF: countdown('$1', {
    wright: 8,
    wtop: 448,
    w: 120,
    size: TypeSize.small,
    ...ON_PICTURE,
    format: DateUtil.chineseCountDown2,
  }),
  recordsBtn: medalButton('战况', { emblem: 'scroll-unfurled', wright: 24, wtop: 496 }),
  assistBtn: medalButton('救援', { emblem: 'joined-fists', wright: 24, wtop: 624 }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: 424 },
      {
        progressBox: box(
          { x: 0, y: 164, w: 640, h: 40 },
          {
            hpTF: label('首领血量', { x: -256, y: 0, color: Look.fadedInk }),
            progress: progress({ x: 56, y: 0, w: 488, h: 32 }),
            progressTF: label('', { x: 56, y: 0, ...ON_PICTURE }),
          },
        ),
        stateTF: title('', { x: 0, y: 164, color: Look.cinnabar, size: TypeSize.large }),
        rewardTF: title('挑战奖励', { x: -248, y: 72, color: Look.fadedInk, size: TypeSize.large }),
        rewardBox: rewardRow({ x: 72, y: 72, w: 464 }),
        residueTimesTF: label('', { x: 0, y: -16 }),
        changellageBtn: button(
          '挑战',
          { main: true, x: 0, y: -92, w: 280, h: 88, size: TypeSize.title },
          {
            costView: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }),
            changellageRedImg: redDot({ x: 132, y: 36 }),
          },
        ),
        closeBtn: closeButton({ x: -284, y: -92 }),
        resetTimeTF: countdown('$1后重置次数', { x: 0, y: -168, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    LookPicture.window,
  ),
});

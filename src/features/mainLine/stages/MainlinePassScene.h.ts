import { rewardRow } from '#model/cell/pieces';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, image, label, title, view } from '#ui/layout/pieces';
import { MainlinePassItem } from './MainlinePassItem';

const point = (x: number, y: number) => view(() => MainlinePassItem, { x, y });
const caption = (text: string, y: number) =>
  title(text, { x: -312, y, align: 'left', size: TypeSize.large, color: Look.fadedInk });

/** The blocks climb from the lower left to the boss of their group. */
export const MainlinePassSceneH = bind(CBaseScene, {
  bgImg: image('', { x: 0, y: 0, w: 832, h: 1895 }),
  ribbonImg: image(LookPicture.ribbon, { wcenterX: 0, wtop: 16, w: 480, h: 88, stretch: true }),
  chapterTF: title('', { wcenterX: 0, wtop: 36 }),
  closeBtn: closeButton({ wright: 16, wtop: 20 }),
  trailImg: image('mainline_trail', { x: 0, y: 120, w: 720, h: 400 }),
  raysImg: image('result_rays', { x: 128, y: 360, w: 480, h: 480, alpha: 0.7 }),
  enemyRole: box({ x: 128, y: 232, scale: 1.25 }),
  plateImg: image('mainline_boss_plate', { x: 128, y: 200, w: 176, h: 64 }),
  descTF: label('', { x: 128, y: 200, size: TypeSize.large, ...ON_PICTURE }),
  pointOne: point(232, -8),
  pointTwo: point(8, -8),
  pointThree: point(-216, 48),
  pointFour: point(-152, 248),
  sheetBox: backed(
    box(
      { x: 0, y: -372, w: 688, h: 496 },
      {
        firstTF: caption('首通奖励', 132),
        fightTF: label('', { x: 0, y: 208, color: Look.cinnabar }),
        rewardBox: rewardRow({ x: 72, y: 124, w: 496, h: 110, justify: 'start' }),
        incomeTF: caption('离线收益', 8),
        perHourTF: label('每小时', { x: -312, y: -24, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
        rewardNumBox: view(() => RewardStrip, { x: 68, y: 0, w: 496 }),
        emptyRewardTF: label('暂无收益', { x: 0, y: 0, color: Look.fadedInk, visible: false }),
        battleBtn: button('挑战', { main: true, x: 0, y: -144, w: 320, h: 96, size: TypeSize.title }),
        limitTF: label('', { x: 0, y: -144, size: TypeSize.large, color: Look.cinnabar }),
      },
    ),
    LookPicture.card,
  ),
});

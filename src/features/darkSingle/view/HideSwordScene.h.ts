import { AdvertisementBtn } from '#features/advertisement/view/AdvertisementBtn';
import { DifficultyRatingBtn } from '#features/difficultyRating/view/DifficultyRatingBtn';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  image,
  label,
  medalButton,
  repeat,
  row,
  title,
  view,
} from '#ui/layout/pieces';
import { DarkSingleStageScroll } from '../ladder/DarkSingleStageScroll';
import { DarkSingleStageTipsBox } from '../ladder/DarkSingleStageTipsBox';
import { DarkSingleSlotItem } from './DarkSingleSlotItem';

const step = (sign: string) => button(sign, { w: 72, h: 72, size: TypeSize.title });

export const HideSwordSceneH = bind(CBaseScene, {
  bgImg: image('dream_night', { x: 0, y: 0, ...BACKDROP }),
  listView: view(() => DarkSingleStageScroll, { x: 0, y: 228, scale: 1.1 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  rankBtn: medalButton('排行', { emblem: 'podium-winner', wleft: 40, wtop: 224 }),
  ratingBtn: view(() => DifficultyRatingBtn, { wleft: 24, wtop: 136 }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: 400 },
      {
        charmTF: title('灵符', { x: -272, y: 124, color: Look.fadedInk }),
        charmContainerBox: repeat(() => DarkSingleSlotItem, { x: 0, y: 124, w: 424, h: 96, flow: 'row', gap: 16 }),
        multipleBox: row(
          { x: 0, y: 20, gap: 16 },
          { subBtn: step('－'), timesTF: label('', { w: 176, size: TypeSize.large }), addBtn: step('＋') },
        ),
        attackCost: view(() => CostItemComp, { x: 0, y: -48 }),
        attackBtn: button('入梦', { main: true, x: 0, y: -124, w: 240, h: 88, size: TypeSize.title }),
        advBtn: view(() => AdvertisementBtn, { x: 228, y: -124, scale: 0.9 }),
        closeBtn: closeButton({ x: -284, y: -124 }),
      },
    ),
    LookPicture.window,
  ),
  closeDetailBox: box({ sidedAlign: 0, visible: false }),
  tipsBox: view(() => DarkSingleStageTipsBox, { x: 0, y: 0, visible: false }),
});

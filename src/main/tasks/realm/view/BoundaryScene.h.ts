import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { CBaseScene } from '#ui/base/CBaseScene';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, button, closeButton, image, label, redDot, spine, title, view } from '#ui/layout/pieces';
import { BoundaryTaskItem } from './BoundaryTaskItem';
import { BoundaryVoiceBtn } from './BoundaryVoiceBtn';

/** Distance from the middle to each of the two badges. */
export const BADGE_X = 160;

const task = (x: number) => view(() => BoundaryTaskItem, { x, y: -356 });

export const BoundarySceneH = bind(CBaseScene, {
  bgImg: backdrop('bg_scene_night'),
  auraSpine: spine('ui_jingjie_halo', { x: 0, y: 400, scale: 2.2, play: 'loop', loop: true }),
  spine: spine('meditate', { x: 0, y: 252, scale: 2.2 }),
  seatImg: image('realm_seat', { x: 0, y: 264, w: 400, h: 136 }),
  labaBtn: view(() => BoundaryVoiceBtn, { x: 288, y: 280 }),
  sheetImg: image(LookPicture.window, { x: 0, y: -148, w: 688, h: 744, stretch: true }),
  curBoundaryImg: image('', { x: -BADGE_X, y: 144, w: 224, h: 64 }),
  curLevelTF: label('', { x: -BADGE_X, y: 92, color: Look.fadedInk }),
  nextBox: box(
    { x: 0, y: 0 },
    {
      arrowsImg: image('arrow', { x: 0, y: 144, w: 32, h: 40 }),
      nextBoundaryImg: image('', { x: BADGE_X, y: 144, w: 224, h: 64 }),
      nextLevelTF: label('', { x: BADGE_X, y: 92, color: Look.jade }),
    },
  ),
  descTF: label('', { x: 0, y: 36, w: 576, h: 64, size: TypeSize.small, color: Look.fadedInk }),
  attrList: view(() => AttrChangeList, { x: 0, y: -112 }),
  taskItemOne: task(-196),
  taskItemTwo: task(0),
  taskItemThree: task(196),
  barBox: box(
    { wcenterX: 0, wbottom: 16, w: 720, h: 96 },
    {
      closeBtn: closeButton({ x: -304, y: 0 }),
      upgrageBtn: button('提升', { x: 0, y: 0, main: true, w: 272 }, { redPointImg: redDot() }),
      maxTF: title('已臻化境，再无可破之关', { x: 0, y: 0, size: TypeSize.large }),
    },
  ),
});

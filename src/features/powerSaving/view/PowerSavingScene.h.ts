import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, TypeSize } from '#ui/layout/look';
import { box, image, label, spine, title } from '#ui/layout/pieces';

/** Where the knob rests and where it has to go. */
const TRACK = { left: -216, right: 216, y: -432 };

export const PowerSavingSceneH = bind(
  CBaseScene,
  {
    bgImg: image('bg_battle_night', { x: 0, y: 0, ...BACKDROP }),
    longPressBox: box({ x: 0, y: 120, w: 640, h: 760 }),
    timeTF: label('', { x: 0, y: 420, size: 96, color: Look.paper }),
    dayTF: label('', { x: 0, y: 340, size: 28, color: Look.deepPaper }),
    figureSpine: spine('role_jian', { x: 0, y: -140, scale: 1.7, play: 'idle_jian2', loop: true }),
    titleTF: title('省电挂机中', { x: 0, y: -220, size: 36, color: Look.gold }),
    descTF: label('江湖自在，战斗仍在继续', { x: 0, y: -272, size: 24, color: Look.deepPaper }),
    trackImg: image('ui_bar', { x: 0, y: TRACK.y, w: 528, h: 88, stretch: true }),
    maskBox: box(
      { x: TRACK.left, y: TRACK.y, w: 432, h: 72, anchorX: 0 },
      { hintTF: label('向右滑动解锁', { x: 216, y: 0, size: 28, color: Look.deepPaper }) },
    ),
    gunSpine: spine('fx_jindutiao_suo', { x: 0, y: TRACK.y }),
    targetImg: image('ui_lock_open', { x: TRACK.right, y: TRACK.y, w: 72, h: 72 }),
    touchBarImg: image('ui_handle', { x: TRACK.left, y: TRACK.y, w: 88, h: 88 }),
    unlockSpine: spine('fx_jiesuo_baokai', { x: TRACK.right, y: TRACK.y }),
    holdTF: label('或长按屏幕三秒', { x: 0, y: -520, size: TypeSize.small, color: Look.deepPaper }),
  },
  { w: 720, h: 1280 },
);

import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, spine, title } from '#ui/layout/pieces';
import { smallRedPoint } from '../buttons/pieces';

export const UNLOCK_CLIP = 'functionon_item_enter';

const swell = [
  [0, 1],
  [0.12, 1.3, 'quadOut'],
  [0.45, 1, 'backOut'],
] as const;

defineClip(UNLOCK_CLIP, {
  duration: 0.7,
  tracks: {
    iconImg: { gray: [[0, false]], scaleX: swell, scaleY: swell },
    lockImg: {
      angle: [
        [0, 0],
        [0.1, 20],
        [0.2, -20],
        [0.3, 0],
      ],
      alpha: [
        [0.3, 1],
        [0.6, 0],
      ],
    },
  },
  events: [[0.01, 'onAnimationEnter']],
});

export const MainBottomBtnH = bind(
  CBaseView,
  {
    particleImg: image('main_selected', { x: 0, y: 0, w: 96, h: 120, visible: false }),
    iconImg: image('', { x: 0, y: 16, w: 76, h: 76 }),
    captionTF: title('', { x: 0, y: -38, size: 28, stroke: Look.ink }),
    lockImg: image('icon_lock', { x: 24, y: -4, w: 36, h: 36 }),
    uiSpine: spine('', { x: 0, y: 16, scale: 0.7 }),
    redPoint: smallRedPoint({ x: 28, y: 44 }),
  },
  { w: 96, h: 120 },
);

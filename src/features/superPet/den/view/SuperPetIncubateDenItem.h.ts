import { WaitBar } from '#features/speedUp/WaitBar';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { animated, box, image, label, redDot, spine, title, view } from '#ui/layout/pieces';
import { HINT } from '../../cell/pieces';

defineClip('SuperPetDenShake', {
  tracks: {
    '': {
      angle: [
        [0, 0],
        [0.08, 6],
        [0.2, -6],
        [0.32, 4],
        [0.4, 0],
      ],
    },
  },
});

/** The whole card up to its dot answers a tap. */
const NEST = { x: 0, y: 8, w: 280, h: 264 };

export const SuperPetIncubateDenItemH = bind(
  CBaseView,
  {
    denNameTF: title('', { x: 0, y: 124, size: TypeSize.large, color: Look.ink }),
    bgImg: image('img_cw_wo', { x: 0, y: -48, w: 200, h: 88 }),
    addImg: box(NEST, {
      plusImg: image('plus', { x: 0, y: 16, w: 72, h: 72 }),
      addTF: label('放入灵蛋', { x: 0, y: -120, ...HINT }),
    }),
    maskBox: box(NEST, {
      dimImg: image('img_cw_wo', { x: 0, y: -56, w: 200, h: 88, alpha: 0.3 }),
      lockImg: image('lock', { x: 0, y: 16, w: 72, h: 72 }),
      lockTF: label('点击解锁', { x: 0, y: -120, ...HINT }),
    }),
    eggBox: animated(box(NEST, { denSpine: spine('', { x: 0, y: -92 }) }), 'SuperPetDenShake'),
    hammerSpine: spine('chuizi', { x: 0, y: -84, visible: false }),
    timeBox: box(
      { x: 0, y: -116, w: 280, h: 64 },
      {
        hatchBar: view(() => WaitBar, { x: -32, y: 0 }),
        addSpeedBtn: image('badge_速', { x: 104, y: 0, w: 56, h: 56 }),
      },
    ),
    redImg: redDot({ x: 128, y: 128, visible: false }),
  },
  { frame: 'card', w: 312, h: 312 },
);

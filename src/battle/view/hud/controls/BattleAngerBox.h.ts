import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, button, image, label, spine, title } from '#ui/layout/pieces';
import { caption, disc } from './pieces';

defineClip('BattleAutoAnim', {
  wrapMode: 'loop',
  tracks: {
    '': {
      angle: [
        [0, 0],
        [1.6, -360],
      ],
    },
  },
});

export const BattleAngerBoxH = bind(
  CBaseView,
  {
    wrapBox: box(
      { x: 0, y: 0, w: 176, h: 112 },
      {
        autoBtn: button('', disc({ x: -52, y: -20 }), {
          autoAnim: animated(image('battle_ring', { x: 0, y: 0, w: 80, h: 80 }), 'BattleAutoAnim'),
          autoTF: caption('自动'),
        }),
        angerSpine: spine('fx_nuqiji', { x: 36, y: 0, visible: false }),
        angerBox: button('', disc({ x: 36, y: 0, w: 104, h: 104 }), {
          angerBar: image('battle_anger', { x: 0, y: 0, w: 88, h: 88 }),
          angerTF: title('怒', { x: 0, y: 0, size: 56, stroke: Look.ink }),
        }),
        angerValueTF: label('', { x: 36, y: 64, size: TypeSize.small, ...ON_PICTURE }),
      },
    ),
  },
  { w: 176, h: 112 },
);

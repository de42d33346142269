import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image, spine } from '#ui/layout/pieces';

const STAMP = [
  [0, 2.2],
  [0.08, 2.2],
  [0.24, 1.1, 'backOut'],
] as const;

defineClip('BattleHanZhaoAnim', {
  tracks: {
    bgImg: {
      x: [
        [0, -360],
        [0.16, 0, 'quadOut'],
      ],
      alpha: [[0, 1]],
    },
    hanzhaoImg: {
      alpha: [
        [0, 0],
        [0.08, 0],
        [0.2, 1],
      ],
      scaleY: STAMP,
    },
  },
});
defineClip('BattleHanZhaoAnimEnd', {
  tracks: {
    bgImg: {
      x: [
        [0, 0],
        [0.2, -80, 'quadIn'],
      ],
      alpha: [
        [0, 1],
        [0.2, 0],
      ],
    },
    hanzhaoImg: {
      alpha: [
        [0, 1],
        [0.2, 0],
      ],
    },
  },
});

export const BattleHanZhaoAnimViewH = bind(
  CBaseView,
  {
    hanzhaoAnim: animated(
      box(
        { x: 0, y: 0 },
        {
          bgImg: image('', { x: 0, y: 0, w: 356, h: 80, stretch: true }),
          uiSpine: spine('fx_hanzhao_liuguang', { x: 0, y: 0 }),
          hanzhaoImg: image('', { x: 0, y: 0, scale: 1.1 }),
        },
      ),
      'BattleHanZhaoAnim',
      'BattleHanZhaoAnimEnd',
    ),
  },
  { w: 356, h: 80 },
);

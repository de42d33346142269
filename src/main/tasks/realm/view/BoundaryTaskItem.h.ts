import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, progress, spine, stack, view } from '#ui/layout/pieces';

export const BoundaryTaskItemH = bind(
  CBaseView,
  {
    bgImg: image('', { stretch: true, x: 0, y: 0, w: 180, h: 248 }),
    descTF: label('', { x: 0, y: 92, w: 148, size: TypeSize.small }),
    rewardBox: view(() => RewardCell, { x: 0, y: 20, scale: 0.85 }),
    aniBox: spine('ui_jingjie_kuang', { x: 0, y: 20, scale: 0.9, play: 'loop', loop: true }),
    maskBox: box(
      { x: 0, y: 20, w: 96, h: 96 },
      {
        maskImg: image('ui_mask', { stretch: true, x: 0, y: 0, w: 90, h: 90, alpha: 0.7 }),
        drawImg: image('seal_已领', { x: 0, y: 0, w: 48, h: 72, angle: 12 }),
      },
    ),
    progressBox: stack(
      { x: 0, y: -52 },
      {
        progress: progress({ w: 144 }),
        progressTF: label('', { w: 128, size: TypeSize.small, ...ON_PICTURE }),
      },
    ),
    stateTF: label('', { x: 0, y: -92 }),
  },
  { w: 180, h: 248 },
);

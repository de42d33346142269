import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, redDot, repeat } from '#ui/layout/pieces';
import { ImmortalAttrItem } from './ImmortalAttrItem';

export const ImmortalItemH = bind(
  CBaseView,
  {
    box: box(
      { x: 0, y: 0 },
      {
        diImg: image('', { x: 0, y: 64, w: 288, h: 592, stretch: true }),
        iconImg: image('', { x: 0, y: 168, w: 248, h: 344 }),
        qualityDiImg: image('', { x: 0, y: 168, w: 264, h: 360, stretch: true }),
        levelTF: label('', { x: 112, y: 24, size: 28, align: 'right', ...ON_PICTURE }),
        attrDiImg: image(LookPicture.plate, { x: 0, y: -52, w: 248, h: 72, stretch: true }),
        attrBox: repeat(() => ImmortalAttrItem, { x: 0, y: -52, gap: 0 }),
        coverImg: image('ui_mask', { x: 0, y: 168, w: 248, h: 344, alpha: 0.6, stretch: true }),
        lockImg: image('icon_lock', { x: 0, y: 120, w: 64, h: 64 }),
        nameImg: image('', { x: -92, y: 324, anchorY: 1 }),
        deployImg: image('tiny_seal_上阵', { x: 88, y: 300 }),
        redImg: redDot({ x: 132, y: 348 }),
      },
    ),
    skillBox: box(
      { x: 0, y: 0, w: 248, h: 96 },
      {
        skillIconImg: image('', { x: -76, y: -8, w: 88, h: 88 }),
        skillNameTF: label('', { x: -20, y: 8, align: 'left', ...ON_PICTURE }),
        skillLevelTF: label('', { x: -20, y: -24, size: TypeSize.small, align: 'left', ...ON_PICTURE }),
      },
    ),
  },
  { w: 288, h: 880 },
);

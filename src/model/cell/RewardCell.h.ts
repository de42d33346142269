import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

/** The tag of a reward type is put just below `nameTF`, so that name, amount and selection stay on top. */
export const RewardCellH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 110, h: 110 }),
    skinImg: image('', { x: 0, y: 0, scale: 0.72 }),
    // The name lies below the cell, so views that show names leave 32 free there. Its light colours need a dark ground.
    namePlateImg: image(LookPicture.plate, { x: 0, y: -72, w: 128, h: 32, stretch: true, visible: false }),
    nameTF: label('', { x: 0, y: -72, w: 112, size: TypeSize.small, visible: false }),
    frameImg: image(LookPicture.selected, { x: 0, y: 0, w: 124, h: 124, stretch: true, visible: false }),
    // The font is large, because most cells are shown smaller than this.
    amountTF: label('', {
      x: 50,
      y: -36,
      w: 100,
      h: 40,
      size: TypeSize.large,
      color: '#ffffff',
      stroke: Look.ink,
      bold: true,
      align: 'right',
      visible: false,
    }),
  },
  { w: 110, h: 110 },
);

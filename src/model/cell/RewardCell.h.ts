import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

/** What a reward type puts on the cell lies just below `nameTF`, so that name, amount and selection stay on top. */
export const RewardCellH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 110, h: 110 }),
    skinImg: image('', { x: 0, y: 0, scale: 0.72 }),
    // Below the cell: whoever shows names leaves 32 free there. Their light colours need ink under them.
    namePlateImg: image(LookPicture.plate, { x: 0, y: -72, w: 128, h: 32, stretch: true, visible: false }),
    nameTF: label('', { x: 0, y: -72, w: 112, size: TypeSize.small, visible: false }),
    frameImg: image(LookPicture.selected, { x: 0, y: 0, w: 124, h: 124, stretch: true, visible: false }),
    // Large, as most cells are shown smaller than they are.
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

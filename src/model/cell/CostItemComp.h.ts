import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export const CostItemCompH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.price, { x: 0, y: 0, stretch: true, visible: false }),
    iconImg: image('', { w: 40, h: 40 }),
    label: label(),
    totalLabel: label(),
  },
  { flow: 'row', gap: 0, h: 40 },
);

import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { button, image, label } from '#ui/layout/pieces';

/** The plate is dark, to be readable on every background. */
export const CurrencyItemCompH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { x: 8, y: 0, w: 144, h: 40, stretch: true }),
    currencyImg: image('', { x: -66, y: 0, w: 48, h: 48 }),
    amountTF: label('', { x: 4, y: 0, w: 88, color: Look.paper }),
    // The button is larger than its picture, so that a thumb hits it.
    addBtn: button('', { skin: '', x: 72, y: 0, w: 72, h: 72 }, { addImg: image('icon_plus', { w: 40, h: 40 }) }),
  },
  { w: 184, h: 48 },
);

import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { button, image, label, row, slider, stack } from '#ui/layout/pieces';

export const AmountPickerH = bind(
  CBaseView,
  {
    stepRow: row(
      { gap: 8 },
      {
        minusTenBtn: button('−10', { w: 88, h: 72, size: 24 }),
        minusBtn: button('−', { w: 72, h: 72 }),
        amountBox: stack(
          { w: 176 },
          {
            fieldImg: image(LookPicture.field, { w: 176, h: 64, stretch: true }),
            amountTF: label('', { w: 152, size: 28 }),
          },
        ),
        plusBtn: button('+', { w: 72, h: 72 }),
        plusTenBtn: button('+10', { w: 88, h: 72, size: 24 }),
      },
    ),
    amountSlider: slider({ w: 496 }),
  },
  { gap: 8 },
);

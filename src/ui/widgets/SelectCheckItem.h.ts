import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { LookPicture } from '../layout/look';
import { button, image } from '../layout/pieces';

export const SelectCheckItemH = bind(
  CBaseView,
  {
    // The button is larger than its picture, so that a thumb hits it.
    selectBtn: button(
      '',
      { skin: '', w: 72, h: 72 },
      {
        boxImg: image(LookPicture.field, { w: 56, h: 56, stretch: true }),
        selectImg: image('ui_tick', { w: 40, h: 40 }),
      },
    ),
  },
  { flow: 'stack', w: 72, h: 72 },
);

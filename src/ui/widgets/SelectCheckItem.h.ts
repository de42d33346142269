import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { button, image } from '../layout/pieces';

export const SelectCheckItemH = bind(
  CBaseView,
  { selectBtn: button('', { skin: 'ui_field', w: 56, h: 56 }, { selectImg: image('ui_tick', { w: 40, h: 40 }) }) },
  { flow: 'stack', w: 72, h: 72 },
);

import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

export const ServerAreaTabItemH = bind(
  CBaseView,
  {
    selectImg: image('ui_button_main', { w: 160, h: 80, x: 0, y: 0, stretch: true }),
    nameTF: label('', { w: 136, x: 0, y: 0 }),
  },
  { frame: 'card', w: 160, h: 80 },
);

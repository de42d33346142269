import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

export const UpdateNoticeItemH = bind(
  CBaseView,
  {
    selectImg: image('ui_button_main', { w: 176, h: 72, x: 0, y: 0, stretch: true }),
    nameTF: label('', { w: 144, x: 0, y: 0 }),
  },
  { frame: 'card', w: 176, h: 72 },
);

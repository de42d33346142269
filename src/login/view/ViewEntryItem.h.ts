import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, image, label } from '#ui/layout/pieces';

export const ViewEntryItemH = bind(
  CBaseView,
  {
    openBtn: button(
      '',
      { skin: '', x: 0, y: 0, w: 144, h: 136 },
      { pictureImg: image('', { x: 0, y: 16, w: 80, h: 80 }), nameTF: label('', { x: 0, y: -44, w: 128 }) },
    ),
  },
  { w: 144, h: 136 },
);

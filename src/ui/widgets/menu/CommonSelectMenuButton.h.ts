import { CBaseView } from '../../base/CBaseView';
import { bind } from '../../layout/bind';
import { button, image, label, template } from '../../layout/pieces';
import { CommonSelectMenu } from './CommonSelectMenu';

export const CommonSelectMenuButtonH = bind(
  CBaseView,
  {
    selectBtn: button(
      '',
      { w: 208, h: 72 },
      {
        selectTF: label('', { w: 136, x: -16, y: 0 }),
        selectIconImg: image('ui_arrow', { angle: -90, w: 32, h: 32, x: 72, y: 0 }),
      },
    ),
    menuPrefab: template(() => CommonSelectMenu),
  },
  { w: 208, h: 72 },
);

import { CBaseView } from '../../base/CBaseView';
import { bind } from '../../layout/bind';
import { image, scroll, template } from '../../layout/pieces';
import { CommonMenuItem } from './CommonMenuItem';

export const CommonSelectMenuH = bind(
  CBaseView,
  {
    diImg: image('ui_card', { w: 208, h: 200, x: 0, y: 0, anchorY: 1, stretch: true }),
    panel: scroll({ w: 176, h: 168, x: 0, y: -16, anchorY: 1, gap: 0 }),
    menuPrefab: template(() => CommonMenuItem),
  },
  { w: 208, h: 200, anchorY: 1 },
);

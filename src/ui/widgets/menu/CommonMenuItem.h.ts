import { CBaseView } from '../../base/CBaseView';
import { bind } from '../../layout/bind';
import { image, label, row } from '../../layout/pieces';

export const CommonMenuItemH = bind(
  CBaseView,
  {
    selectImg: image('ui_field', { w: 176, h: 64, x: 0, y: 0, stretch: true }),
    xianImg: image('ui_divider', { w: 176, h: 8, x: 0, y: -36, stretch: true }),
    contentBox: row({ live: true, gap: 8, x: 0, y: 0 }, { iconImg: image('', { h: 48, w: 48 }), titleTF: label() }),
  },
  { w: 176, h: 72 },
);

import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { box, row, template } from '../layout/pieces';
import { CommonTabScript } from './CommonTabScript';
import { currencyPanel } from './pieces';

export const CommonTabListScriptH = bind(
  CBaseView,
  {
    currencyPanel: currencyPanel({ fill: true, visible: false }),
    tabList: row({ fill: true, h: 72, gap: 8 }),
    viewBox: box({ grow: true, fill: true }),
    tabPrefab: template(() => CommonTabScript),
  },
  { w: 560, h: 760 },
);

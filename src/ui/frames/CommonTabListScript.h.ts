import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { box, scroll, template } from '../layout/pieces';
import { CommonTabScript } from './CommonTabScript';
import { currencyPanel } from './pieces';

export const TAB_GAP = 8;

export const CommonTabListScriptH = bind(
  CBaseView,
  {
    currencyPanel: currencyPanel({ fill: true, visible: false }),
    tabPanel: scroll({ horizontal: true, h: 72, gap: TAB_GAP }),
    viewBox: box({ grow: true, fill: true }),
    tabPrefab: template(() => CommonTabScript),
  },
  { w: 560, h: 760 },
);

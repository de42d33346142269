import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseView } from '#ui/base/CBaseView';
import { currencyPanel } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { tabs, view } from '#ui/layout/pieces';
import { MallRefreshBar } from './MallRefreshBar';
import { MallCommonSixShelfView, MallCommonTwoShelfView, MallDefaultShelf } from './MallShelf';

export const MallViewH = bind(
  CBaseView,
  {
    bannerView: view(() => ActivityBanner, { fill: true }),
    currencyBox: currencyPanel({ wleft: 32, wtop: 144, w: 420, justify: 'start' }),
    mallTabs: tabs(),
    defaultShelf: view(() => MallDefaultShelf, { grow: true }),
    sixShelf: view(() => MallCommonSixShelfView, { grow: true }),
    twoShelf: view(() => MallCommonTwoShelfView, { grow: true }),
    refreshBar: view(() => MallRefreshBar),
  },
  { w: 640, h: 1000, gap: 8, justify: 'start' },
);

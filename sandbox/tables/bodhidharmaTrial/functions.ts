import { ui } from '../../functions/ui';
import { ZEN } from './trial';

export default [
  ui('BODBIDHARMA_TRAIL', '铜人阵', {
    emblem: 'meditation',
    type: 'LEFT_IN',
    sort: 303,
    currencyTypes: [`3_${ZEN}_true`, '0_1_true'],
  }),
  ui('BODBIDHARMA_TRAIL_ACH', '闯阵功绩'),
  ui('BODBIDHARMA_TRAIL_ACH_FIRST', '闯阵功绩|首通', { emblem: 'hair-crown' }),
  ui('BODBIDHARMA_TRAIL_ACH_ROUND', '闯阵功绩|每波', { emblem: 'crossed-swords' }),
  ui('BODBIDHARMA_TRAIL_LINEUP', '借武', { currencyTypes: [] }),
  ui('BODBIDHARMA_TRAIL_LINEUP_MAIN', '借武|主攻功法', { emblem: 'fist', currencyTypes: [] }),
  ui('BODBIDHARMA_TRAIL_LINEUP_ASSIST', '借武|辅助功法', { emblem: 'meditation', currencyTypes: [] }),
  ui('BODBIDHARMA_TRAIL_BASE', '借来的功法'),
  ui('BODBIDHARMA_TRAIL_MALL', '达摩坊', { currencyTypes: [`3_${ZEN}_true`] }),
];

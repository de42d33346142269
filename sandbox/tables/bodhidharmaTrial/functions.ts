import { ui } from '../../functions/ui';
import { ZEN } from './trial';

export default [
  ui('BODBIDHARMA_TRAIL', '铜人阵', {
    emblem: 'meditation',
    type: 'LEFT_IN',
    sort: 44,
    currencyTypes: [`3_${ZEN}_true`, '0_1_true'],
  }),
  ui('BODBIDHARMA_TRAIL_ACH', '闯阵功绩'),
  ui('BODBIDHARMA_TRAIL_ACH_FIRST', '闯阵功绩|首通'),
  ui('BODBIDHARMA_TRAIL_ACH_ROUND', '闯阵功绩|每波'),
  ui('BODBIDHARMA_TRAIL_MALL', '达摩商店', { currencyTypes: [`3_${ZEN}_true`] }),
];

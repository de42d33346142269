import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

const PURSE = { currencyTypes: ['0_0_true', '0_1_true'] };
const TAB = { currencyTypes: [] };

export default [
  ui('INSTALLATION', '门派', { emblem: 'mountain-gate', unlock: true, ...PURSE }),
  // The field opens together with the homestead and has no entry of its own.
  ui('PLANT', '灵田', { emblem: 'plant-seed', level: levelOf('INSTALLATION') }),
  ui('EXCHANGE_ORDER', '灵田换取|客人', { ...PURSE, emblem: 'conversation' }),
  ui('EXCHANGE_TRADESMAN', '灵田换取|行商', { ...PURSE, emblem: 'camel' }),
  ui('LINGTIAN_STORE_PRODUCT', '仓库|果实', { ...TAB, emblem: 'shiny-apple' }),
  ui('LINGTIAN_STORE_SEED', '仓库|种子', { ...TAB, emblem: 'plant-seed' }),
  ui('INSTALLATION_OUTPUT', '仓库|产出', { ...TAB, emblem: 'granary' }),
];

import { ui } from '../../functions/ui';

export default [
  ui('INSTALLATION', '门派', { emblem: 'shinto-shrine', unlock: true, currencyTypes: ['0_0_true', '0_1_true'] }),
];

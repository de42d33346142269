import { ui } from '../../functions/ui';

export default [
  ui('EVILVALLEY', '恶人谷', { emblem: 'evil-minion', box: 'GAMEPLAY_LIST' }),
  ui('EVILVALLEY_CHAPTER', '恶人谷|关卡', { emblem: 'mountain-road', currencyTypes: ['0_0_true', '0_1_true'] }),
  ui('EVILVALLEY_DIFF', '恶人谷|难度', { emblem: 'stairs-goal' }),
];

import { ui } from '../../functions/ui';

export default [
  ui('EVILVALLEY', '百凶谷', { emblem: 'hooded-assassin', box: 'GAMEPLAY_LIST' }),
  ui('EVILVALLEY_CHAPTER', '百凶谷|关卡', { emblem: 'mountain-road', currencyTypes: ['0_0_true', '0_1_true'] }),
  ui('EVILVALLEY_DIFF', '百凶谷|难度', { emblem: 'stairs-goal' }),
];

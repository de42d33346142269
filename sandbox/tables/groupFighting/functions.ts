import { ui } from '../../functions/ui';

export default [
  ui('GROUP_FIGHTING', '论剑台', {
    emblem: 'crossed-sabres',
    box: 'ARENA_ENTER',
    sort: 20,
    currencyTypes: ['0_1_true', '3_1_true'],
  }),
  ui('GROUP_FIGHTING_GLORY', '论剑群英|荣耀', { emblem: 'hair-crown' }),
  ui('GROUP_FIGHTING_RANK', '论剑群英|段位', { emblem: 'stairs-goal' }),
  ui('GROUP_FIGHTING_GLORY_RANK', '荣耀'),
];

import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';
import { ARENA_TRY } from './arena';

const level = levelOf('ARENA_ENTER');

export default [
  // The group arena has a building of its own beside it.
  ui('ARENA_ENTER', '论剑', { emblem: 'crossed-swords', box: 'GAMEPLAY_LIST', storageBoxData: ['GROUP_ARENA'] }),
  ui('ARENA', '英雄擂', {
    emblem: 'sword-clash',
    level,
    box: 'ARENA_ENTER',
    sort: 10,
    currencyTypes: [`4_${ARENA_TRY}_true`, '3_1_true'],
  }),
  ui('ARENA_DAILY_REWARD', '英雄擂奖励|每日', { emblem: 'sunrise' }),
  ui('ARENA_WEEKLY_REWARD', '英雄擂奖励|每周', { emblem: 'moon' }),
];

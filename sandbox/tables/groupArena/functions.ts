import { ui } from '../../functions/ui';
import { LEAGUE_CARD } from './league';

export default [
  ui('GROUP_ARENA', '群英会', {
    emblem: 'hair-crown',
    box: 'GAMEPLAY_LIST',
    sort: 40,
    linkRedPointID: 'GROUP_ARENA_ENTER_RED',
    currencyTypes: [`2_${LEAGUE_CARD}`, '0_1_true'],
  }),
  ui('GROUP_ARENA_DAILY', '群英会奖励|每日', { emblem: 'sunrise' }),
  ui('GROUP_ARENA_WEEK', '群英会奖励|每周', { emblem: 'moon' }),
];

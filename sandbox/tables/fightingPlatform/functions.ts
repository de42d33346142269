import { ui } from '../../functions/ui';
import { PLATFORM_POINTS } from './season';

export default [
  ui('FIGHTING_PLATFORM', '剑荡八荒', {
    emblem: 'sword-altar',
    box: 'ARENA_ENTER',
    sort: 30,
    currencyTypes: [`3_${PLATFORM_POINTS}_true`, '0_1_true'],
  }),
  ui('FIGHTING_PLATFORM_MAIN', '剑荡八荒|擂台', { emblem: 'sword-altar' }),
  ui('FIGHTING_PLATFORM_GUESS', '剑荡八荒|竞猜', { emblem: 'coins' }),
  ui('FIGHTING_PLATFORM_RACE', '剑荡八荒|我的比赛', { emblem: 'swords-power' }),
  ui('FIGHTING_PLATFORM_RACE_PROGRESS', '剑荡八荒|赛程', { emblem: 'family-tree' }),
  ui('FIGHTING_PLATFORM_RANK_REW', '八荒奖励|赛季'),
];

import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('ARENA_ENTER');

export const trunk: TrunkPlan[] = [
  opening(level, '论剑'),
  {
    level,
    text: '在英雄擂挑战1次',
    counts: 'ARENA_FIGHT',
    go: 'ARENA',
    rewards: `0_1_${10 + level},204_1_1`,
    guide: { template: 'ArenaBattleGuide', templateComplete: 'ArenaBattleBackGuide' },
  },
];

export const daily: DailyPlan[] = [{ text: '在英雄擂挑战3次', counts: 'ARENA_FIGHT', complete: 3, go: 'ARENA' }];

import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('ENDLESS');

export const trunk: TrunkPlan[] = [
  opening(level, '大秘境'),
  {
    level,
    text: '挑战1次大秘境',
    counts: 'ENDLESS_ATTACK',
    go: 'ENDLESS',
    guide: { template: 'EndlessGuide', templateComplete: 'EndlessBackGuide' },
  },
];

export const weekly: DailyPlan[] = [{ text: '挑战20次大秘境', counts: 'ENDLESS_ATTACK', complete: 20, go: 'ENDLESS' }];

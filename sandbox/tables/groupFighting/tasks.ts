import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** Between two seasons nobody fights for a night: a task of the main line would have to wait for the morning. */
export const trunk: TrunkPlan[] = [opening(levelOf('GROUP_FIGHTING'), '论剑台')];

export const daily: DailyPlan[] = [
  { text: '在论剑台论剑3场', counts: 'GROUP_FIGHTING', complete: 3, go: 'GROUP_FIGHTING' },
];

import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('GROUP_FIGHTING');

export const trunk: TrunkPlan[] = [
  opening(level, '论剑台'),
  {
    level,
    text: '在论剑台论剑1场',
    counts: 'GROUP_FIGHTING',
    go: 'GROUP_FIGHTING',
    guide: { template: 'GroupFightingMatchGuide' },
  },
];

export const daily: DailyPlan[] = [
  { text: '在论剑台论剑3场', counts: 'GROUP_FIGHTING', complete: 3, go: 'GROUP_FIGHTING' },
];

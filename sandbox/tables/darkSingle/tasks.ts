import type { DailyPlan, TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  {
    level: 42,
    text: '挑战1次浮光掠影',
    counts: 'DARK_SINGLE_ENTER',
    go: 'DARK_SINGLE',
    guide: { template: 'DarkSingleAttackGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '挑战5次浮光掠影', counts: 'DARK_SINGLE_ENTER', complete: 5, go: 'DARK_SINGLE' },
];

import type { DailyPlan } from '../tasks/plans';

export const weekly: DailyPlan[] = [
  { text: '挑战5次帮派首领', counts: 'CORPS_BOSS_ATTACK', complete: 5, go: 'CORPS_BOSS' },
];

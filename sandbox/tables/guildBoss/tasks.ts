import type { DailyPlan } from '../tasks/plans';

/** The boss is away for the night, so on the main line a task for him would have to wait for the morning. */
export const weekly: DailyPlan[] = [
  { text: '挑战5次帮派首领', counts: 'CORPS_BOSS_ATTACK', complete: 5, go: 'CORPS_BOSS' },
];

import type { DailyPlan } from '../tasks/plans';

/** He is away for the night: the main line would have to wait for the morning. */
export const weekly: DailyPlan[] = [
  { text: '挑战5次帮派首领', counts: 'CORPS_BOSS_ATTACK', complete: 5, go: 'CORPS_BOSS' },
];

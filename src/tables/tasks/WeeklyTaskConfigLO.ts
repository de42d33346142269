import { Int, Rewards, table } from '../core/table';

/** Weekly tasks, and the active score that each adds. */
export const WeeklyTaskConfigLO = table('WeeklyTaskConfigLO', { id: Int, eventId: Int, score: Int, rewards: Rewards });

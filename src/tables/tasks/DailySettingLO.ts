import { Int, Rewards, table } from '../core/table';

/** Daily tasks, and the active score that each adds. */
export const DailySettingLO = table('DailySettingLO', { id: Int, eventId: Int, score: Int, rewards: Rewards });

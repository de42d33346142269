import { Int, Rewards, table } from '../core/table';

/** The symbols on the reels of a slot machine. */
export const TigerConfigLO = table('TigerConfigLO', { id: Int, activityId: Int, rewards: Rewards });

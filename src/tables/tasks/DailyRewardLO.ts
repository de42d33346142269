import { Int, Rewards, table } from '../core/table';

/** Rewards for the active score of a day. */
export const DailyRewardLO = table('DailyRewardLO', { id: Int, score: Int, rewards: Rewards });

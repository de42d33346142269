import { Int, Rewards, table } from '../core/table';

/** Rewards for the active score of a week. The id is the score that is needed. */
export const WeeklyScoreRewardConfigLO = table('WeeklyScoreRewardConfigLO', { id: Int, rewards: Rewards });

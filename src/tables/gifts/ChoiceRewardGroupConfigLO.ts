import { Int, Reward, table } from '../core/table';

/** Rewards of which the player picks one in each group. */
export const ChoiceRewardGroupConfigLO = table('ChoiceRewardGroupConfigLO', { id: Int, group: Int, reward: Reward });

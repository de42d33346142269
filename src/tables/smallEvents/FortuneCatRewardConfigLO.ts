import { Int, Rewards, table } from '../core/table';

/** What a fortune cat may offer. */
export const FortuneCatRewardConfigLO = table('FortuneCatRewardConfigLO', { id: Int, rewards: Rewards });

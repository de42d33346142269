import { Int, Rewards, table } from '../core/table';

/** The id is the number of invited players that earns the rewards. */
export const FissionAccInviteRewardConfigLO = table('FissionAccInviteRewardConfigLO', { id: Int, rewards: Rewards });

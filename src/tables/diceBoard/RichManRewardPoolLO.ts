import { Int, Reward, table } from '../core/table';

/** What lies on the cells of a dice board. */
export const RichManRewardPoolLO = table('RichManRewardPoolLO', { id: Int, reward: Reward });

import { Int, Rewards, table } from '../core/table';

/** What the final score earns. The id is the lowest score of its band; the highest band stands first. */
export const SeekWayRankConfigLO = table('SeekWayRankConfigLO', { id: Int, rewards: Rewards });

import { Int, Rewards, table } from '../core/table';

/** Rewards for places in the Bodhidharma trial. The id is the last place of a band. */
export const DharmaRankConfigLO = table('DharmaRankConfigLO', { id: Int, rewards: Rewards });

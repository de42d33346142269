import { Jump } from '../core/columns';
import { Int, Rewards, table } from '../core/table';

/** The layers of reborn palaces, from the ground up. */
export const RebornPalaceCostConditionConfigLO = table('RebornPalaceCostConditionConfigLO', {
  id: Int,
  /** The activity. */
  baseId: Int,
  costAmount: Int,
  rewards: Rewards,
  /** Leads to where the amount is spent. */
  openFun: Jump,
});

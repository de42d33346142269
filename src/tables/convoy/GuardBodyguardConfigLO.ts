import { Figure } from '../core/columns';
import { Costs, Int, Rewards, table } from '../core/table';

/** Guards for hire. */
export const GuardBodyguardConfigLO = table('GuardBodyguardConfigLO', {
  id: Int,
  group: Int,
  quality: Int,
  costItems: Costs,
  rewards: Rewards,
  modleId: Figure,
});

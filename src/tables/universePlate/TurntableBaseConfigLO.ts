import { Costs, Int, Text, table } from '../core/table';

/** Plates of two rings; the id is the activity's. */
export const TurntableBaseConfigLO = table('TurntableBaseConfigLO', {
  id: Int,
  lotteryCost: Costs,
  poolId: Text,
  /** After this many draws on the inner ring the next one reaches the outer. */
  innerFloorTimes: Int,
  mallId: Text,
});

import { Attrs } from '../core/columns';
import { Costs, Int, table } from '../core/table';

/** Levels of suits of figures. */
export const PlayerRoleSuitLevelConfigLO = table('PlayerRoleSuitLevelConfigLO', {
  id: Int,
  suitId: Int,
  level: Int,
  fixedValues: Attrs,
  costs: Costs,
});

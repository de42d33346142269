import { Costs, Int, Text, table } from '../core/table';

/** What opens each den; the first of the costs is its price. */
export const SuperPetIncubateConfigLO = table('SuperPetIncubateConfigLO', {
  id: Int,
  conditionId: Text,
  costItemList: Costs,
});

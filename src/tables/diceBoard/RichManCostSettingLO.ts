import { Int, Text, table } from '../core/table';

/** What a bought throw costs, by how many have been bought before. */
export const RichManCostSettingLO = table('RichManCostSettingLO', {
  id: Int,
  pool: Text,
  /** The last throw at this price. */
  num: Int,
  /** JSON of one cost. */
  costItem: Text,
});

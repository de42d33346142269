import { Int, Text, table } from '../core/table';

/** What a map of blessings may grant. */
export const DarkSingleBuffConfigLO = table('DarkSingleBuffConfigLO', {
  id: Int,
  /** Row of `SHBuffConfigLO`. */
  effect: Text,
  buffIcon: Text,
});

import type { TableRow } from '../core/TableRow';
import { Int, table } from '../core/table';

/** Charms, by the id of their item. */
export const DarkSingleItemConfigLO = table('DarkSingleItemConfigLO', {
  id: Int,
  /** The stage whose clearing unlocks it. */
  singleId: Int,
});

export type DarkSingleItemRow = TableRow<typeof DarkSingleItemConfigLO>;

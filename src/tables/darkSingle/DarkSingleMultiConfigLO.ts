import type { TableRow } from '../core/TableRow';
import { Bool, Int, table } from '../core/table';

/** The multiples of what drops. Each is also one slot for a charm. */
export const DarkSingleMultiConfigLO = table('DarkSingleMultiConfigLO', {
  id: Int,
  openPrivileged: Bool,
  lockSingleId: Int,
});

export type DarkSingleMultiRow = TableRow<typeof DarkSingleMultiConfigLO>;

import { Ints } from '../core/columns';
import type { TableRow } from '../core/TableRow';
import { Float, Int, list, table } from '../core/table';

/** What one wave consists of. */
export const DarkSingleShowOutLO = table('DarkSingleShowOutLO', {
  id: Int,
  /** Rows of `DarkSingleMonsterConfigLO`. */
  group: list(Int),
  /** Least and most of each. */
  stepList: list(Ints),
  /** Factor on the attributes of each. */
  rateList: list(Float),
  /** Milliseconds before each acts. */
  genList: list(Int),
});

export type DarkSingleShowOutRow = TableRow<typeof DarkSingleShowOutLO>;

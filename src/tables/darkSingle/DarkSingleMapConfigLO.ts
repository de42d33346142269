import type { TableRow } from '../core/TableRow';
import { Int, Lang, Text, table } from '../core/table';

/** The maps that a run leads through. */
export const DarkSingleMapConfigLO = table('DarkSingleMapConfigLO', {
  id: Int,
  name: Lang,
  /** "BOX" or "BUFF"; anything else is a plain fight. */
  type: Text,
  monsterGroup: Int,
  /** Before "_shang" or "_xia". */
  doorImg: Text,
  /** Of a box: the seconds in which it must be won. */
  params: Text,
});

export type DarkSingleMapRow = TableRow<typeof DarkSingleMapConfigLO>;

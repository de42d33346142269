import type { TableRow } from '../core/TableRow';
import { Int, Lang, Text, table } from '../core/table';

/** The maps that a run leads through. */
export const DarkSingleMapConfigLO = table('DarkSingleMapConfigLO', {
  id: Int,
  name: Lang,
  /** "BOX" or "BUFF"; anything else is a plain fight. */
  type: Text,
  monsterGroup: Int,
  /** The picture of its door, without the ending "_shang" or "_xia". */
  doorImg: Text,
  /** For a box: the seconds in which it must be won. */
  params: Text,
});

export type DarkSingleMapRow = TableRow<typeof DarkSingleMapConfigLO>;

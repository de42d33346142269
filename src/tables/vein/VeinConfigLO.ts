import { Ints } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** The meridians. */
export const VeinConfigLO = table('VeinConfigLO', {
  id: Int,
  name: Lang,
  /** The name of its chart. */
  template: Text,
  /** The meridian that it depends on, and the stage which that must reach. */
  lastVeinLevel: Ints,
  condition: Text,
});

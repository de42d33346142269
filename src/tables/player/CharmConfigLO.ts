import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** Attributes by charm; a row holds above its id. */
export const CharmConfigLO = table('CharmConfigLO', {
  id: Int,
  charmAttrs: Attrs,
});

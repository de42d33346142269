import { Figure } from '../core/columns';
import { Int, Text, table } from '../core/table';

/** What can be found in the cavern. */
export const CavernEventConfigLO = table('CavernEventConfigLO', {
  id: Int,
  type: Text,
  /** The figure of a monster. */
  roleId: Figure,
});

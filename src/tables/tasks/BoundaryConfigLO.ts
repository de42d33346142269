import { Attrs } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Realms of the player. */
export const BoundaryConfigLO = table('BoundaryConfigLO', {
  id: Int,
  name: Lang,
  playerLevel: Int,
  icon: Text,
  boundaryDesc: Lang,
  fixedValues: Attrs,
  effect: Text,
});

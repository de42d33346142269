import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** The levels of a piece by its quality and slot, rising. `fixedValues` is the whole bonus of a level. */
export const MartialArtsEquipRefineConfigLO = table('MartialArtsEquipRefineConfigLO', {
  id: Int,
  quality: Int,
  type: Int,
  level: Int,
  /** The experience that leads from this level to the next. */
  exp: Int,
  fixedValues: Attrs,
});

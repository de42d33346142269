import { Attrs } from '../core/columns';
import { Int, Text, table } from '../core/table';

/** Bonuses for a full set of refined equipment, rising; the id is the level that every piece must have. */
export const MartialArtsEquipRefineMasterConfigLO = table('MartialArtsEquipRefineMasterConfigLO', {
  id: Int,
  level: Int,
  fixedValues: Attrs,
  fixedValuesRate: Attrs,
  /** The clip that its box loops. */
  enterAniName: Text,
});

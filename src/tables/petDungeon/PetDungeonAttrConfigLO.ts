import { Cost, Float, Int, Text, table } from '../core/table';

/** The levels to which each attribute can be raised for the companion dungeon. */
export const PetDungeonAttrConfigLO = table('PetDungeonAttrConfigLO', {
  id: Int,
  attrType: Text,
  level: Int,
  value: Float,
  /** The cost of the next level. */
  costItem: Cost,
});

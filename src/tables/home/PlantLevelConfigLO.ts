import { Int, table } from '../core/table';

/** How many soils can be sown at each level of the field's house. */
export const PlantLevelConfigLO = table('PlantLevelConfigLO', {
  /** The level of the field's house. */
  id: Int,
  unlockNum: Int,
});

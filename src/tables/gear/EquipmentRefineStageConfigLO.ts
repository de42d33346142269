import { Costs, Float, Int, table } from '../core/table';

/** Refine levels of a slot of artifact souls; the last row is the cap. */
export const EquipmentRefineStageConfigLO = table('EquipmentRefineStageConfigLO', {
  id: Int,
  level: Int,
  /** Is added to the base attribute, in spite of its name. */
  baseAttrRate: Float,
  costs: Costs,
});

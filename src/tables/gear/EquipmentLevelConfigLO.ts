import { Float, Int, table } from '../core/table';

/** Item levels of artifact souls. */
export const EquipmentLevelConfigLO = table('EquipmentLevelConfigLO', {
  id: Int,
  /** Is added to the base attribute, in spite of its name. */
  baseAttrRate: Float,
  randomAttrRates: Float,
});

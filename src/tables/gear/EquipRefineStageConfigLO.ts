import { Attrs } from '../core/columns';
import { Costs, Float, Int, table } from '../core/table';

/** The refine stage that all slots of gear share. */
export const EquipRefineStageConfigLO = table('EquipRefineStageConfigLO', {
  id: Int,
  maxLevel: Int,
  levelCosts: Costs,
  /** The cost of the next stage. */
  costs: Costs,
  fixedValues: Attrs,
  /** What each level of a slot above the first adds. */
  fixedValue2: Attrs,
  /** The share of a worn piece's base attributes that the stage adds to it. */
  rate: Float,
});

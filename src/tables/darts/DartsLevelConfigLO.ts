import { Attrs } from '../core/columns';
import { dict, Float, Int, table } from '../core/table';

/** The levels of each hidden weapon, ascending. */
export const DartsLevelConfigLO = table('DartsLevelConfigLO', {
  id: Int,
  baseId: Int,
  level: Int,
  /** How many of its own fragments take it to the next level. */
  costNum: Int,
  fixedValue: Attrs,
  /** Tag and level of its skill; only the first entry counts. */
  skillTargetLevel: dict(Int),
  skillConditionRate: Float,
});

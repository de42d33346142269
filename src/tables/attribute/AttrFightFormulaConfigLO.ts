import { Float, Formula, Int, Text, table } from '../core/table';

/** Score of each attribute, by parts: a row holds from its threshold on. */
export const AttrFightFormulaConfigLO = table('AttrFightFormulaConfigLO', {
  id: Int,
  type: Text,
  threshold: Float,
  /** The key under which the score enters the fight power. */
  fightKey: Text,
  formula: Formula,
});

import { AttrFightFormulaConfigLO } from '#tables/attribute/AttrFightFormulaConfigLO';
import { FormulaLO } from '#tables/attribute/FormulaLO';

/**
 * Computes the fight score. Each attribute's own score, by the range in which its value is, is written into the record
 * for the formula of the total.
 */
export function fightScore(attr: Record<string, number>): number {
  const rows = AttrFightFormulaConfigLO.getAll();
  for (const type of new Set(rows.map((row) => row.type))) {
    const parts = AttrFightFormulaConfigLO.getMulti(['type'], [type]);
    const value = attr[type] ?? 0;
    const above = parts.findIndex((part, index) => index > 0 && part.threshold > value);
    const part = parts[above < 0 ? parts.length - 1 : above - 1];
    const key = parts[0]?.fightKey;
    if (part && key) attr[key] = part.formula?.calcVal(attr) ?? 0;
  }
  return FormulaLO.get('BATTLE:CALC_SCORE')?.content?.calcVal(attr) ?? 0;
}

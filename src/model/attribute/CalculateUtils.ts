import { RegGlobalM } from '#framework/decorators';
import { FormulaLO } from '#tables/attribute/FormulaLO';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import type { FormulaField } from '#tables/core/FormulaField';
import { AttrFightFormulaConfig } from './AttrFightFormulaConfig';
import type { AttrSums } from './AttrValue';

const BASE_SCORE = 'BATTLE:BASE_SCORE';
const CALC_SCORE = 'BATTLE:CALC_SCORE';

/** Calculates fight power from attribute sums. It also writes every derived key and score into the given sums. */
@RegGlobalM('CalculateUtils')
export class CalculateUtils {
  static getFormulaData(): FormulaField | undefined {
    return FormulaLO.get(CALC_SCORE)?.content;
  }

  static calculateAttrValue(attrs: AttrSums, main = CalculateUtils.getFormulaData()): number {
    const base = FormulaLO.get(BASE_SCORE)?.content;
    const visited = new Set<string>();
    CalculateUtils.calculateValue(attrs, base, visited);
    AttrFightFormulaConfig.calc(base, attrs);
    return CalculateUtils.calculateValue(attrs, main, visited);
  }

  /** Derives every input of the formula first, each key once, so that formulas in a circle come to an end. */
  static calculateValue(
    attrs: AttrSums | undefined,
    formula: FormulaField | undefined,
    visited: Set<string> = new Set(),
  ): number {
    if (!attrs || !formula) return 0;
    for (const key of formula.getFormulaKeys()) {
      if (visited.has(key)) continue;
      visited.add(key);
      const derived = formulaOf(key);
      if (derived) attrs[key] = CalculateUtils.calculateValue(attrs, derived, visited);
    }
    return formula.calcVal(attrs);
  }
}

function formulaOf(key: string): FormulaField | undefined {
  const own = FormulaLO.get(key);
  if (own) return own.content;
  const formulaId = PlayValuesLO.get(key)?.formulaId;
  return formulaId ? FormulaLO.get(formulaId)?.content : undefined;
}

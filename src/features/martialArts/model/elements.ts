import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { FormulaLO } from '#tables/attribute/FormulaLO';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';

const ELEMENTS = ['BING', 'HUO', 'XUAN', 'DU'];

/** The elements with which an art strikes, and how hard: the sum of what its gemstones and their style give. */
export function elementsOf(attrs: readonly AttrValue[]): Record<string, number> {
  const sums: AttrSums = {};
  for (const { type, value } of attrs) sums[type] = (sums[type] ?? 0) + value;
  const elements: Record<string, number> = {};
  for (const element of ELEMENTS) {
    const formula = FormulaLO.get(PlayValuesLO.get(element)?.formulaId ?? '')?.content;
    if (formula) elements[element] = formula.calcVal(sums);
  }
  return elements;
}

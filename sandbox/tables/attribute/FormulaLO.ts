import { FormulaLO } from '#tables/attribute/FormulaLO';
import { FormulaMap } from '#tables/core/FormulaMap';
import { rows } from '#tables/core/TableWriter';

export default rows(
  FormulaLO,
  [...FormulaMap.keys()].map((id) => ({ id, content: id })),
);

import { FormulaMap } from '#tables/core/FormulaMap';
import { rows } from '#tables/core/TableWriter';
import { FormulaLO } from '#tables/FormulaLO';

export default rows(
  FormulaLO,
  [...FormulaMap.keys()].map((id) => ({ id, content: id })),
);

import { rows } from '#tables/core/TableWriter';
import { ElementLvConfigLO } from '#tables/ElementLvConfigLO';

export default rows(
  ElementLvConfigLO,
  [1, 5, 10, 20].map((id) => ({ id, conversionRate: id / 100 })),
);

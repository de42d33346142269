import { rows } from '#tables/core/TableWriter';
import { ElementLvConfigLO } from '#tables/ElementLvConfigLO';

export default rows(
  ElementLvConfigLO,
  Array.from({ length: 61 }, (_, id) => ({ id, conversionRate: (30 + id) / 100 })),
);

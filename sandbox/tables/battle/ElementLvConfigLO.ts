import { ElementLvConfigLO } from '#tables/battle/ElementLvConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(
  ElementLvConfigLO,
  Array.from({ length: 61 }, (_, id) => ({ id, conversionRate: (30 + id) / 100 })),
);

import { rows } from '#tables/core/TableWriter';
import { CorpsLevelLimitLO } from '#tables/guild/CorpsLevelLimitLO';

export default rows(
  CorpsLevelLimitLO,
  Array.from({ length: 10 }, (_, index) => ({ id: index + 1, num: 14 + 2 * index, exp: 400 * (index + 1) ** 2 })),
);

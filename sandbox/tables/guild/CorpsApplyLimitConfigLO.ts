import { rows } from '#tables/core/TableWriter';
import { CorpsApplyLimitConfigLO } from '#tables/guild/CorpsApplyLimitConfigLO';

export default rows(
  CorpsApplyLimitConfigLO,
  [60, 70, 80, 90, 100].map((id) => ({ id, desc: `${id}级` })),
);

import { rows } from '#tables/core/TableWriter';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';

export default rows(
  EndlessCellConfigLO,
  [5, 10, 20, 30, 50, 80].map((unLockLevel, index) => ({ id: index + 1, unLockLevel })),
);

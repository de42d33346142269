import { rows } from '#tables/core/TableWriter';
import { DarkSingleMultiConfigLO } from '#tables/darkSingle/DarkSingleMultiConfigLO';

export default rows(DarkSingleMultiConfigLO, [
  { id: 1 },
  { id: 2, lockSingleId: 2 },
  { id: 3, lockSingleId: 8 },
  { id: 5, openPrivileged: true },
]);

import { rows } from '#tables/core/TableWriter';
import { LimitStoreBaseConfigLO } from '#tables/gala/LimitStoreBaseConfigLO';
import { rowsOf } from '../activity/activityRows';
import { GALA_STORES } from './activities';
import { STORES } from './stores';

export default rows(
  LimitStoreBaseConfigLO,
  rowsOf(
    GALA_STORES,
    STORES.map(({ storeName, cost }) => ({ storeName, ...(cost && { cost }) })),
  ),
);

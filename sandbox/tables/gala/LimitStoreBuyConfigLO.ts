import { rows } from '#tables/core/TableWriter';
import { LimitStoreBuyConfigLO } from '#tables/gala/LimitStoreBuyConfigLO';
import { GALA_STORES } from './activities';
import { STORES } from './stores';

export default rows(
  LimitStoreBuyConfigLO,
  STORES.flatMap(({ goods }, place) => {
    const baseId = GALA_STORES * 100 + place + 1;
    return goods.map((row, index) => ({ id: baseId * 100 + index + 1, baseId, ...row }));
  }),
);

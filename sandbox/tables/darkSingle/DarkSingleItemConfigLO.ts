import { rows } from '#tables/core/TableWriter';
import { DarkSingleItemConfigLO } from '#tables/darkSingle/DarkSingleItemConfigLO';
import { CHARMS } from './dreams';

export default rows(
  DarkSingleItemConfigLO,
  CHARMS.map(({ id, singleId }) => ({ id, singleId })),
);

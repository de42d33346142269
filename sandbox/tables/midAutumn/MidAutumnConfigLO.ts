import { rows } from '#tables/core/TableWriter';
import { MidAutumnConfigLO } from '#tables/midAutumn/MidAutumnConfigLO';
import { rowsOf } from '../activity/activityRows';
import { MID_AUTUMN } from './activities';

/** The last days have the best wishes. */
const POOLS = ['crescent', 'crescent', 'half', 'half', 'half', 'full', 'full'];

export default rows(
  MidAutumnConfigLO,
  rowsOf(
    MID_AUTUMN,
    POOLS.map((poolId, index) => ({ openDay: index + 1, poolId })),
  ),
);

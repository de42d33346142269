import { ElementLvConfigLO } from '#tables/battle/ElementLvConfigLO';
import { rows } from '#tables/core/TableWriter';

/** The rate of hidden weapons, which have no gemstones and live by their element alone. */
const BARE_RATE = 0.3;

/** A row for each sum of the levels of an art's gemstones. */
export default rows(
  ElementLvConfigLO,
  Array.from({ length: 61 }, (_, id) => ({ id, conversionRate: id ? id / 100 : BARE_RATE })),
);

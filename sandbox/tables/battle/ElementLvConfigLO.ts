import { ElementLvConfigLO } from '#tables/battle/ElementLvConfigLO';
import { rows } from '#tables/core/TableWriter';

/** Of hidden weapons, which have no gemstones and live by their element alone. */
const BARE_RATE = 0.3;

/** By the levels of an art's gemstones together. */
export default rows(
  ElementLvConfigLO,
  Array.from({ length: 61 }, (_, id) => ({ id, conversionRate: id ? id / 100 : BARE_RATE })),
);

import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { rows } from '#tables/core/TableWriter';

/**
 * The diagonal of the field in which a skill may be cast. By the skill's reach alone, a unit that stands aslant would
 * be near enough to stop for and too far to be found, and both sides would wait.
 */
const CAST_FIELD = 300;

export default rows(HSelectChainConfigLO, [
  { id: 'ENEMIES', selectIds: ['ALL_ENEMY'] },
  { id: 'ENEMY', selectIds: ['SELECTABLE', 'NEAREST'], range: CAST_FIELD },
  { id: 'SELF', selectIds: ['SELF'] },
]);

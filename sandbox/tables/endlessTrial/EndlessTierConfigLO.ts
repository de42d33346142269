import { rows } from '#tables/core/TableWriter';
import { EndlessTierConfigLO } from '#tables/endlessTrial/EndlessTierConfigLO';
import { TIERS } from './climb';

/** In turn, so that each tier pays something else than the one before. */
const MATERIALS = ['2_1102', '2_1304', '2_1101', '2_1103', '2_1501'];

export default rows(
  EndlessTierConfigLO,
  TIERS.map(({ id, layer, level, monsterId }) => ({
    id,
    layer,
    level,
    monsterId,
    firstRewards: level === 10 ? `2_1401_${1 + Math.floor(layer / 3)}` : `0_1_${10 + 2 * layer}`,
    rewardList: `0_0_${1500 + 300 * id},${MATERIALS[id % MATERIALS.length]}_${1 + Math.floor(id / 15)}`,
  })),
);

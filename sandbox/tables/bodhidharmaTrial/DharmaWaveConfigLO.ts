import { DharmaWaveConfigLO } from '#tables/bodhidharmaTrial/DharmaWaveConfigLO';
import { rows } from '#tables/core/TableWriter';
import { masterOf, WAVES, ZEN } from './trial';

/** In turn, so that each wave pays something else than the one before. */
const MATERIALS = ['2_1102', '2_1304', '2_1101', '2_1103', '2_1501'];
const BIG_STEP = 5;

export default rows(
  DharmaWaveConfigLO,
  Array.from({ length: WAVES }, (_, index) => {
    const id = index + 1;
    const isBig = id % BIG_STEP === 0;
    return {
      id,
      attrId: id,
      monsterId: masterOf(id),
      rewards: `3_${ZEN}_${5 + Math.floor(id / 5)},${MATERIALS[id % MATERIALS.length]}_${2 + Math.floor(id / 10)},0_0_${2000 + 400 * id}`,
      passRewards: isBig ? `2_1401_${1 + Math.floor(id / 20)},3_${ZEN}_100` : `0_1_${20 + id},3_${ZEN}_20`,
    };
  }),
);

import { rows } from '#tables/core/TableWriter';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { baseAttrs, COMPANIONS, FRAGMENTS } from './companions';

const ELEMENTS = ['FENG', 'HUO', 'SHUI', 'AN', 'TU'];

export default rows(
  PetBaseConfigLO,
  COMPANIONS.map(({ id, name, quality, desc, model, fragment }) => ({
    id,
    name,
    quality,
    desc,
    signature: desc,
    model,
    lBodyImg: `body_${model}`,
    elementType: ELEMENTS[id % ELEMENTS.length],
    petSkills: [`XIAKE_${id}`, `XIAKE_PASSIVE_${id % 3}`, ...(quality >= 3 ? ['XIAKE_AURA'] : [])],
    hideAttrs: baseAttrs(4 * quality),
    playerRates: [1, (2 + quality) / 10, 1],
    baseRewards: `2_${fragment}_${FRAGMENTS}`,
    resetCosts: `0_1_${10 * quality}`,
    cellNumber: 4,
    isInRank: quality === 5 ? 1 : 0,
  })),
);

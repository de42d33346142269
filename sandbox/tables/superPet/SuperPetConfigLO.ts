import { rows } from '#tables/core/TableWriter';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { FIRST_MODEL, KINDS } from './beasts';

export default rows(
  SuperPetConfigLO,
  KINDS.map(({ id, name, quality, model, desc }) => ({
    id,
    name,
    quality,
    petDesc: desc,
    initIntelligence: quality,
    skillId: id,
    petImg: `pet_card_${model}`,
    petBaseImg: `pet_head_${model}`,
    petHandBookImg: `pet_card_${model}`,
    petModelId: FIRST_MODEL + id - 1,
    modelScale: 2.1,
    initValueLimit: [20 * quality, 200 * quality, 12 * quality],
    rewards: `0_1_${quality * 20}`,
  })),
);

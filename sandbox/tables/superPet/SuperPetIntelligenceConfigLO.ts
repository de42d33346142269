import { rows } from '#tables/core/TableWriter';
import { SuperPetIntelligenceConfigLO } from '#tables/superPet/SuperPetIntelligenceConfigLO';
import { STAGE_WIDTH } from './beasts';

export default rows(
  SuperPetIntelligenceConfigLO,
  [2, 3, 4, 5].flatMap((type) =>
    Array.from({ length: type }, (_, index) => ({
      id: type * 10 + index + 1,
      type,
      stage: index + 1,
      min: index * STAGE_WIDTH + 1,
      max: (index + 1) * STAGE_WIDTH,
      rate: 1 + index / 4,
    })),
  ),
);

import { rows } from '#tables/core/TableWriter';
import { SuperPetLevelConfigLO } from '#tables/superPet/SuperPetLevelConfigLO';
import { TOP_LEVEL } from './beasts';

export default rows(
  SuperPetLevelConfigLO,
  Array.from({ length: TOP_LEVEL }, (_, index) => ({ id: index + 1, exp: 10 + index * 5 })),
);

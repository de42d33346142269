import { rows } from '#tables/core/TableWriter';
import { PetAchievementConfigLO } from '#tables/pet/PetAchievementConfigLO';
import { COMPANIONS } from './companions';

export default rows(
  PetAchievementConfigLO,
  COMPANIONS.filter(({ quality }) => quality === 5).map(({ id }) => ({ id: id * 100 + 1, baseId: id })),
);

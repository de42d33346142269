import { rows } from '#tables/core/TableWriter';
import { PetAchievementConfigLO } from '#tables/pet/PetAchievementConfigLO';
import { firstAchievements } from '../ranking/firstAchievements';
import { COMPANIONS } from './companions';

const RANKED = COMPANIONS.filter(({ quality }) => quality === 5);

export default rows(PetAchievementConfigLO, firstAchievements(RANKED, 'PET'));

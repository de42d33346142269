import { rows } from '#tables/core/TableWriter';
import { MartialArtsAchievementConfigLO } from '#tables/martialArts/MartialArtsAchievementConfigLO';
import { firstAchievements } from '../ranking/firstAchievements';
import { MARTIAL_ARTS } from './martialArts';

const RANKED = MARTIAL_ARTS.filter(({ isGreat }) => isGreat);

export default rows(MartialArtsAchievementConfigLO, firstAchievements(RANKED, 'MARTIAL_ARTS_ENTER'));

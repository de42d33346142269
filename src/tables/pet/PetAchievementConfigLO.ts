import { table } from '../core/table';
import { FirstAchievement } from '../ranking/columns';

/** What somebody can be the first to reach with a kind of companion. */
export const PetAchievementConfigLO = table('PetAchievementConfigLO', FirstAchievement);

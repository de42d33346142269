import { table } from '../core/table';
import { FirstAchievement } from '../ranking/columns';

/** What can be reached with a kind of martial art before anybody else on the server. */
export const MartialArtsAchievementConfigLO = table('MartialArtsAchievementConfigLO', FirstAchievement);

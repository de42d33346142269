import { Int, table } from '../core/table';

/** What somebody can be the first to reach with a kind of companion. */
export const PetAchievementConfigLO = table('PetAchievementConfigLO', { id: Int, baseId: Int });

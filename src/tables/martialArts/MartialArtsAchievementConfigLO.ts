import { Int, table } from '../core/table';

/** What can be reached with a kind of martial art before anybody else on the server. */
export const MartialArtsAchievementConfigLO = table('MartialArtsAchievementConfigLO', { id: Int, baseId: Int });

import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the defenders that a player has defeated: their number is the id. */
export const CorpsMathAchieveConfigLO = table('CorpsMathAchieveConfigLO', { id: Int, name: Lang, rewardList: Rewards });

import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the rounds that a guild has won: their number is the id. */
export const CorpsMathCorpsAchieveConfigLO = table('CorpsMathCorpsAchieveConfigLO', {
  id: Int,
  name: Lang,
  rewardList: Rewards,
});

import { Int, Rewards, table } from '../core/table';

/** The packs that the guild's treasury sells, by turns. The first row's level holds for all. */
export const CorpsTreasureConfigLO = table('CorpsTreasureConfigLO', {
  id: Int,
  price: Int,
  rewards: Rewards,
  unlockLevel: Int,
});

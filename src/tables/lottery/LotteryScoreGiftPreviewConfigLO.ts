import { Int, Rewards, Text, table } from '../core/table';

/** One choice of a score gift: a type of martial art, and what it may bring. */
export const LotteryScoreGiftPreviewConfigLO = table('LotteryScoreGiftPreviewConfigLO', {
  id: Int,
  scoreType: Text,
  rewardId: Int,
  type: Text,
  typeIcon: Text,
  typeDiIcon: Text,
  rews: Rewards,
});

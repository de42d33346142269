import { Int, Reward, Text, table } from '../core/table';

/** What can be wished for. */
export const LotteryWishTargetConfigLO = table('LotteryWishTargetConfigLO', {
  id: Int,
  /** The `activityId` of the pool's rows. */
  parameter: Int,
  conditionId: Text,
  reward: Reward,
});

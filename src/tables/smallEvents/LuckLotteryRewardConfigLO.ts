import { Bool, Int, Reward, table } from '../core/table';

/** The ten slots of a super wheel. */
export const LuckLotteryRewardConfigLO = table('LuckLotteryRewardConfigLO', {
  id: Int,
  activityId: Int,
  big: Bool,
  rewards: Reward,
});

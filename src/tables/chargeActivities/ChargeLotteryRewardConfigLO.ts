import { Int, Rewards, table } from '../core/table';

/** The thresholds of charge lotteries; each gives its rewards and one draw. */
export const ChargeLotteryRewardConfigLO = table('ChargeLotteryRewardConfigLO', {
  id: Int,
  activityId: Int,
  /** Fen. */
  needMoney: Int,
  rewards: Rewards,
});

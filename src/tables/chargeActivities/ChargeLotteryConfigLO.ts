import { Bool, Int, Rewards, table } from '../core/table';

/** The prizes of charge lotteries; each is won once. */
export const ChargeLotteryConfigLO = table('ChargeLotteryConfigLO', {
  id: Int,
  activityId: Int,
  grand: Bool,
  rewards: Rewards,
});

import { Cost, Int, Lang, Rewards, table } from '../core/table';

/** The steps of rising steadily, the lowest first. */
export const RiseSteadilyRewardConfigLO = table('RiseSteadilyRewardConfigLO', {
  id: Int,
  activityId: Int,
  score: Int,
  rewards: Rewards,
  dailyName: Lang,
  dailyRewards: Rewards,
  giftName: Lang,
  /** How often the gift may be bought in the whole event. */
  chargeLimit: Int,
  giftDiscout: Lang,
  costItems: Cost,
  chargeRewards: Rewards,
});

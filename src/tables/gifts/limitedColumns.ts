import { Costs, Int, Lang, Rewards } from '../core/table';

/** A gift under two limits. It has a price or costs, never both; with neither it is free. */
export const limitedColumns = {
  id: Int,
  activityId: Int,
  name: Lang,
  rewards: Rewards,
  chargeId: Int,
  costItems: Costs,
  /** 0: no such limit. */
  dailyLimit: Int,
  totalLimit: Int,
};

import { Costs, Int, Lang, Rewards, Text, table } from '../core/table';

/** The gifts of the seven days: free, for `costItems`, or for money with a `chargeId`. */
export const SevenDayRewardsConfigLO = table('SevenDayRewardsConfigLO', {
  id: Int,
  baseId: Int,
  day: Int,
  sort: Int,
  rewards: Rewards,
  costItems: Costs,
  /** The price that is struck out. */
  showCostItems: Costs,
  chargeId: Int,
  limitTimes: Int,
  /** The kind of gate before the gift: VIP_LEVEL, ACTIVITY_CHARGE or none. */
  type: Text,
  /** What the gate asks for: a level, or fen. */
  content: Text,
  desc: Lang,
  chargeDesc: Lang,
});

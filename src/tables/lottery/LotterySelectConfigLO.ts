import { Costs, Int, Text, table } from '../core/table';

/** The tiers of the card flips. */
export const LotterySelectConfigLO = table('LotterySelectConfigLO', {
  id: Int,
  activityId: Int,
  tier: Int,
  grandPoolId: Text,
  /** The first is the price of one card. */
  costItemList: Costs,
});

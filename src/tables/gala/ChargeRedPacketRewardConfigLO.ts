import { Int, table } from '../core/table';

/** Into how many shares a packet is divided. */
export const ChargeRedPacketRewardConfigLO = table('ChargeRedPacketRewardConfigLO', {
  id: Int,
  activityId: Int,
  /** The highest charge for which the row holds. */
  amount: Int,
  count: Int,
});

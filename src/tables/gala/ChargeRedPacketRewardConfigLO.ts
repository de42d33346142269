import { Int, table } from '../core/table';

/** Into how many shares a packet is divided. */
export const ChargeRedPacketRewardConfigLO = table('ChargeRedPacketRewardConfigLO', {
  id: Int,
  activityId: Int,
  /** Up to this charge. */
  amount: Int,
  count: Int,
});

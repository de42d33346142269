import { Int, Rewards, table } from '../core/table';

/** Gifts for staying online, one after the other. */
export const OnlineGiftBaseConfigLO = table('OnlineGiftBaseConfigLO', {
  id: Int,
  activityId: Int,
  /** Minutes since the last claim, or since midnight. */
  onlineTime: Int,
  rewards: Rewards,
});

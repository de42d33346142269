import { Int, Rewards, table } from '../core/table';

/** The tiers of the endless trial, in climbing order. */
export const EndlessTierConfigLO = table('EndlessTierConfigLO', {
  id: Int,
  layer: Int,
  /** The number of the tier in its layer. */
  level: Int,
  monsterId: Int,
  firstRewards: Rewards,
  /** For every win on this tier. */
  rewardList: Rewards,
});

import { Int, Rewards, table } from '../core/table';

/** The tiers of the endless trial, in climbing order. */
export const EndlessTierConfigLO = table('EndlessTierConfigLO', {
  id: Int,
  layer: Int,
  /** Its number in the layer. */
  level: Int,
  monsterId: Int,
  firstRewards: Rewards,
  /** For every win. */
  rewardList: Rewards,
});

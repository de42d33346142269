import { Int, Rewards, table } from '../core/table';

/** The grades of goods that guilds send, of each group from the lowest up. */
export const GuardGoodsConfigLO = table('GuardGoodsConfigLO', {
  id: Int,
  group: Int,
  quality: Int,
  /** How many strongholds the cart passes. */
  waypoints: Int,
  bodyguardSize: Int,
  playerGuardSize: Int,
  hp: Int,
  /** The hit points that nobody can take from the cart. */
  lowHp: Int,
  /** The share of the hit points, in percent, to which insurance can raise that. */
  maxPer: Int,
  lowRewards: Rewards,
  escortRewards: Rewards,
  buyInsuranceTimes: Int,
});

import { Int, Rewards, table } from '../core/table';

/** The grades of goods that guilds send, of each group from the lowest up. */
export const GuardGoodsConfigLO = table('GuardGoodsConfigLO', {
  id: Int,
  group: Int,
  quality: Int,
  /** Strongholds on the way. */
  waypoints: Int,
  bodyguardSize: Int,
  playerGuardSize: Int,
  hp: Int,
  /** What nobody can take from the cart. */
  lowHp: Int,
  /** To this share of the hit points, in percent, insurance can raise that. */
  maxPer: Int,
  lowRewards: Rewards,
  escortRewards: Rewards,
  buyInsuranceTimes: Int,
});

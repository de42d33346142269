import { Int, Rewards, table } from '../core/table';

/** What a cart brings besides, by the hit points that it has left. */
export const GuardEscortGoodsConfigLO = table('GuardEscortGoodsConfigLO', {
  id: Int,
  /** The grade of goods. */
  baseId: Int,
  /** From this share of the hit points on, in percent. */
  hpPer: Int,
  rewards: Rewards,
});

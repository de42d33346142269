import { Int, Rewards, table } from '../core/table';

/** The reward for so many days with a charge of one amount. */
export const ContinuousChargeConfigLO = table('ContinuousChargeConfigLO', {
  id: Int,
  baseId: Int,
  day: Int,
  /** Fen. */
  needMoney: Int,
  rewards: Rewards,
});

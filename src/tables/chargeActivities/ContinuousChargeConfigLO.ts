import { Int, Rewards, table } from '../core/table';

/** The rewards for a number of days with a charge of one amount. */
export const ContinuousChargeConfigLO = table('ContinuousChargeConfigLO', {
  id: Int,
  baseId: Int,
  day: Int,
  /** Fen. */
  needMoney: Int,
  rewards: Rewards,
});

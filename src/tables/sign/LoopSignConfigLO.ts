import { Int, Rewards, table } from '../core/table';

/** The rewards of the loop sign-in: seven rows for each period, periods and days rising. */
export const LoopSignConfigLO = table('LoopSignConfigLO', {
  id: Int,
  /** The cycle from which the row holds. */
  period: Int,
  days: Int,
  rewards: Rewards,
});

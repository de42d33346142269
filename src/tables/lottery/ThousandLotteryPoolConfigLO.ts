import { Float, Int, Rewards, Text, table } from '../core/table';

/** The martial arts of the thousand draws. */
export const ThousandLotteryPoolConfigLO = table('ThousandLotteryPoolConfigLO', {
  id: Int,
  poolId: Text,
  rewards: Rewards,
  /** The chance, as a share of 1. */
  odd: Float,
});

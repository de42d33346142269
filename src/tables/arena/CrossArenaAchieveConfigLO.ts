import { Int, Rewards, table } from '../core/table';

/** Rewards for the attacks of a season. */
export const CrossArenaAchieveConfigLO = table('CrossArenaAchieveConfigLO', {
  id: Int,
  /** The season. One without rows has those of the last season before it. */
  reason: Int,
  challengeTimes: Int,
  rewards: Rewards,
});

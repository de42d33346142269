import { Int, Lang, Rewards, table } from '../core/table';

/** What a pack of `ChargeDayGiftBaseConfigLO` pays on each of its days. */
export const ChargeDayGiftConfigLO = table('ChargeDayGiftConfigLO', {
  id: Int,
  baseId: Int,
  /** The number of the day, from 1. */
  drawDay: Int,
  name: Lang,
  rewards: Rewards,
});

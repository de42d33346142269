import { Int, Rewards, table } from '../core/table';

/** What the places of the cross arena earn, by season. */
export const CrossArenaRankRewardSettingLO = table('CrossArenaRankRewardSettingLO', {
  id: Int,
  season: Int,
  /** Each row holds from its rank to that of the next. */
  rank: Int,
  dayRewardId: Rewards,
  /** What the place earns for the whole week. */
  rewardId: Rewards,
});

import { Int, Lang, Rewards, table } from '../core/table';

/** What the places of the king battle earn, by group. */
export const KingBattleRankRewardSettingLO = table('KingBattleRankRewardSettingLO', {
  id: Int,
  /** A row of `SeekWaySplitGroupConfigLO`. */
  type: Int,
  /** Each row holds from its rank to that of the next. */
  rank: Int,
  name: Lang,
  rewards: Rewards,
});

import { Int, Lang, Rewards, Text, table } from '../core/table';

/** What the places of the fighting platform are called and earn. Each row holds from its rank to that of the next. */
export const FightingPlatformRankConfigLO = table('FightingPlatformRankConfigLO', {
  /** The first rank. */
  id: Int,
  name: Lang,
  icon: Text,
  rewards: Rewards,
});

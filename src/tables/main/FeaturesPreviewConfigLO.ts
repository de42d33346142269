import { Int, Lang, Rewards, Text, table } from '#tables/core/table';

/** What lies ahead of the player, each with a gift for reaching it. */
export const FeaturesPreviewConfigLO = table('FeaturesPreviewConfigLO', {
  id: Int,
  /** The condition for reaching it; empty when it is reached from the start. */
  conditionId: Text,
  icon: Text,
  name: Lang,
  desc: Lang,
  rewards: Rewards,
});

import { Bool, Int, Lang, Text, table } from '../core/table';

/** The theme of a pool that an activity opens. */
export const LotteryThemeConfigLO = table('LotteryThemeConfigLO', {
  id: Int,
  activityId: Int,
  /** Whether its pool stands beside the permanent one. */
  isNormal: Bool,
  conditionID: Text,
  desc: Lang,
  specialIcon: Text,
  bannerIcon: Text,
  bannerName: Lang,
});

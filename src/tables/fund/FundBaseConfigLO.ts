import { Float, Int, Lang, list, Rewards, Text, table } from '../core/table';

/** Funds: bought once, and paid out level by level. */
export const FundBaseConfigLO = table('FundBaseConfigLO', {
  id: Int,
  activityId: Int,
  /** The condition that the `content` of its levels is tested with. */
  conditionType: Text,
  conditionId: Text,
  /** The activity whose fund has to be drawn empty before this one opens. */
  preActivityId: Int,
  chargeId: Int,
  /** What the purchase gives at once. */
  buyRewards: Rewards,
  /** What it is worth, as a multiple of its price. */
  multiple: Float,
  previewRewards: Rewards,
  /** The headings over the conditions, the free rewards and the paid ones. */
  titles: list(Lang),
  /** Despite its name a UI id: of its daily gift, or of the tab where its points are earned. */
  linkActivityId: Text,
  bgURL: Text,
  titleURL: Text,
  entranceDesc: Lang,
  sort: Int,
});

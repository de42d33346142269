import { Float, Int, Lang, list, Rewards, Text, table } from '../core/table';

/** Funds: bought once, and paid out level by level. */
export const FundBaseConfigLO = table('FundBaseConfigLO', {
  id: Int,
  activityId: Int,
  /** What the `content` of its levels is tested with. */
  conditionType: Text,
  conditionId: Text,
  /** It opens when the fund of that activity has been drawn empty. */
  preActivityId: Int,
  chargeId: Int,
  /** Given at the purchase. */
  buyRewards: Rewards,
  /** What it is worth, as a multiple of its price. */
  multiple: Float,
  previewRewards: Rewards,
  /** Over the conditions, the free rewards and the paid ones. */
  titles: list(Lang),
  /** Despite its name a UI id: of its daily gift, or of the tab where its points are earned. */
  linkActivityId: Text,
  bgURL: Text,
  titleURL: Text,
  entranceDesc: Lang,
  sort: Int,
});

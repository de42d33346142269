import { Bool, Float, Int, Lang, Reward, Text, table } from '../core/table';

/** Packs that are bought once and pay day by day. */
export const ChargeDayGiftBaseConfigLO = table('ChargeDayGiftBaseConfigLO', {
  id: Int,
  activityId: Int,
  /** True: a first charge, whose days count from the activity's start. Else a sale: they count from the purchase. */
  activityDay: Bool,
  chargeId: Int,
  desc: Lang,
  titleIcon: Text,
  descImg: Text,
  showRew: Reward,
  /** A skeleton in place of `bgImg`. */
  spine: Text,
  bgImg: Text,
  /** Despite its name the figure before "折". */
  price: Float,
  /** The id of the immortal that a sale shows, if it shows one. */
  content: Text,
});

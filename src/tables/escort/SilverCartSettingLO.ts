import { Costs, Int, Lang, table } from '../core/table';

/** The carts of the escort, from the lowest quality of each group to its highest. */
export const SilverCartSettingLO = table('SilverCartSettingLO', {
  id: Int,
  group: Int,
  quality: Int,
  name: Lang,
  /** The cost of a refresh while the cart that is being prepared has this quality. */
  levelupCost: Costs,
  /** How many strongholds the cart passes. */
  waypoints: Int,
});

import { Cost, Int, Text, table } from '../core/table';

/** Banquets; the id is the activity's. */
export const ItemWishBaseConfigLO = table('ItemWishBaseConfigLO', {
  id: Int,
  /** The cost of one jar. */
  costItems: Cost,
  /** UI id of the sign-in that goes with it. */
  linkUiid: Text,
});

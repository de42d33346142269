import { Cost, Int, Lang, table } from '../core/table';

/** Stores that open one after the other. */
export const LimitStoreBaseConfigLO = table('LimitStoreBaseConfigLO', {
  id: Int,
  activityId: Int,
  storeName: Lang,
  /** The store opens when this has been spent in the activity; without it, at once. */
  cost: Cost,
});

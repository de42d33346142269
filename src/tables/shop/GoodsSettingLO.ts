import { Conditions, Ints } from '../core/columns';
import { Costs, Int, Rewards, Text, table } from '../core/table';

/** Goods of the malls. */
export const GoodsSettingLO = table('GoodsSettingLO', {
  id: Int,
  mallId: Text,
  type: Text,
  /** The first reward is the one that is shown. */
  rewards: Rewards,
  costs: Costs,
  /** Purchases in a period; 0 for any number. */
  limit: Int,
  /** Without a `limit`: the purchases for each VIP level. */
  vipLimit: Ints,
  /** When the limit starts anew, as cron text. */
  refCorn: Text,
  /** "DAY", "WEEK", "MONTH", "YEAR" or "FOREVER": how a card names the limit. */
  saleStatus: Text,
  /** The goods are locked while these conditions fail. */
  condition: Conditions,
  /** The goods are not listed while these conditions fail. */
  canShow: Conditions,
  sort: Int,
  /** "8" reads "8折". */
  discount: Text,
});

import { Ints } from '../core/columns';
import { Int, Rewards, table } from '../core/table';

/** Activities that reward charging on several days. */
export const ContinuousChargeBaseConfigLO = table('ContinuousChargeBaseConfigLO', {
  id: Int,
  activityId: Int,
  /** The three amounts that count in a day, in fen. */
  moneys: Ints,
  previewRewards: Rewards,
});

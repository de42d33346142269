import { Ints } from '../core/columns';
import { Int, Lang, Rewards, table } from '../core/table';

/** The daily value gifts. */
export const SuperValueBaseConfigLO = table('SuperValueBaseConfigLO', {
  id: Int,
  activityId: Int,
  /** A `SuperValueGiftType`. */
  type: Int,
  name: Lang,
  /** The text about its rebate. */
  desc: Lang,
  chargeId: Int,
  rewards: Rewards,
  /** The common gifts that the special one bundles. */
  preferentialIds: Ints,
});

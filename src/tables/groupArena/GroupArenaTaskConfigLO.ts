import { Int, Rewards, table } from '../core/table';

/** The boxes of a week. */
export const GroupArenaTaskConfigLO = table('GroupArenaTaskConfigLO', {
  id: Int,
  /** Its `complete` is the number of challenges that opens the box. */
  taskEventId: Int,
  rewards: Rewards,
});

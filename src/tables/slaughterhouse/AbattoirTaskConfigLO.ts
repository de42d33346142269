import { Int, Rewards, table } from '../core/table';

/** The tasks of a week. */
export const AbattoirTaskConfigLO = table('AbattoirTaskConfigLO', {
  id: Int,
  /** Row of `TaskEventConfigLO`. */
  taskId: Int,
  rewards: Rewards,
});

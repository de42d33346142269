import { Int, Rewards, table } from '../core/table';

/** The tasks of funds. The first of a fund names the points that its levels count. */
export const FundTaskConfigLO = table('FundTaskConfigLO', {
  id: Int,
  baseId: Int,
  /** Row of `TaskEventConfigLO`. */
  taskId: Int,
  rewards: Rewards,
});

import { Int, Rewards, table } from '../core/table';

/** The tasks of the seven days. */
export const SevenDayTaskConfigLO = table('SevenDayTaskConfigLO', {
  /** The id of the task, and of its row of `TaskEventConfigLO`. */
  id: Int,
  baseId: Int,
  dayId: Int,
  /** The tab of the task: 0 or 1. */
  team: Int,
  sort: Int,
  score: Int,
  rewards: Rewards,
});

import { Int, Rewards, table } from '../core/table';

/** The tasks of the seven days. */
export const SevenDayTaskConfigLO = table('SevenDayTaskConfigLO', {
  /** Also its row of `TaskEventConfigLO`. */
  id: Int,
  baseId: Int,
  dayId: Int,
  /** Its tab: 0 or 1. */
  team: Int,
  sort: Int,
  score: Int,
  rewards: Rewards,
});

import { Int, Lang, Rewards, table } from '../core/table';

/** Tasks of the main line. */
export const TaskTrunkConfigLO = table('TaskTrunkConfigLO', {
  id: Int,
  sort: Int,
  eventId: Int,
  guideId: Int,
  name: Lang,
  desc: Lang,
  rewards: Rewards,
});

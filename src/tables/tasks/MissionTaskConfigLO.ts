import { Int, Lang, table } from '../core/table';

/** The tasks of the missions. */
export const MissionTaskConfigLO = table('MissionTaskConfigLO', {
  id: Int,
  /** The mission of the task. */
  infoId: Int,
  taskEventId: Int,
  desc: Lang,
  completeStory: Int,
  /** Played when another task was finished and this one is next. The capital is the data's. */
  IncompleteStory: Int,
  completeGuideId: Int,
});

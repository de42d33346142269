import { constants, Int } from '../core/table';

export const GuideValueConfigLO = constants('GuideValueConfigLO', {
  /** The task of the main line whose end the channel is told of. */
  APPOINT_TASK_ID: Int,
});

import { constants, Int } from '../core/table';

export const GuideValueConfigLO = constants('GuideValueConfigLO', {
  /** The task of the main line whose end is told to the channel. */
  APPOINT_TASK_ID: Int,
});

import { Int, table } from '../core/table';

/** Trials of a theme; the id is the activity's. */
export const ThemeTrialBaseConfigLO = table('ThemeTrialBaseConfigLO', {
  id: Int,
  /** The activity of the themed lottery. */
  relatedActivityId: Int,
  monsterId: Int,
});

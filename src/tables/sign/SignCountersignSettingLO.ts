import { Costs, Int, table } from '../core/table';

/** What signing a missed day costs. */
export const SignCountersignSettingLO = table('SignCountersignSettingLO', {
  /** How many missed days have been signed in the month before this price holds. */
  id: Int,
  costItems: Costs,
});

import { Costs, Int, table } from '../core/table';

/** What signing a missed day costs. */
export const SignCountersignSettingLO = table('SignCountersignSettingLO', {
  /** From so many such signs in the month on. */
  id: Int,
  costItems: Costs,
});

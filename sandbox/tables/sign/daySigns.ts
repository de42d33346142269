export const EIGHT_DAYS = 901;
export const SELECT_SIGN = 902;

/** The rows of one sign-in: a reward for each of its days. */
export function daySignRows(activityId: number, days: readonly string[]) {
  return days.map((rewards, past) => ({ id: activityId * 100 + past + 1, activityId, loginDay: past + 1, rewards }));
}

/** The rows of one activity, with ids that count from its own. */
export function rowsOf<Row>(activityId: number, plain: readonly Row[]) {
  return plain.map((row, index) => ({ id: activityId * 100 + index + 1, activityId, ...row }));
}

/** A row of `ActivityTypeConfigLO`; most types are shown behind the UI id of their own name. */
export const activity = (id: number, activityType: string, clientType = activityType) => ({
  id,
  activityType,
  clientType,
});

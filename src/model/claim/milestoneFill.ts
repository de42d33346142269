/** How far a bar is filled, in milestones: 1.5 is halfway from the first to the second. */
export type FillRule = (value: number, thresholds: readonly number[]) => number;

/** Fills evenly between two thresholds, and is full from the last one on. */
export const fillBetween: FillRule = (value, thresholds) => {
  const next = thresholds.findIndex((threshold) => value < threshold);
  if (next < 0) return thresholds.length;
  const from = thresholds[next - 1] ?? 0;
  const to = thresholds[next] ?? from;
  return value > from ? next + (value - from) / (to - from) : next;
};

/** Fills up to the last milestone that is reached. */
export const fillReached: FillRule = (value, thresholds) => Math.floor(fillBetween(value, thresholds));

/** What a boss that falls now earns, and what it will earn next. */
export interface KillTiers<Row> {
  now?: Row | undefined;
  next?: Row | undefined;
}

/** A row applies from its `hours` until those of the next row. */
export function killTiers<Row extends { readonly hours: number }>(
  rows: readonly Row[],
  elapsedHours: number,
): KillTiers<Row> {
  const tiers = [...rows].sort((a, b) => a.hours - b.hours);
  return {
    now: tiers.filter(({ hours }) => hours <= elapsedHours).at(-1),
    next: tiers.find(({ hours }) => hours > elapsedHours),
  };
}

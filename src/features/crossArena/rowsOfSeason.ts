/** The rows of a season, or of the last one before it that has any. */
export function rowsOfSeason<Row>(rows: readonly Row[], season: number, seasonOf: (row: Row) => number): Row[] {
  const latest = Math.max(...rows.map(seasonOf).filter((each) => each <= season));
  return rows.filter((row) => seasonOf(row) === latest);
}

/**
 * Tables whose rewards grow with the server's age have a group of rows for each span of its days. This gives the
 * `day` of the group that holds on the server's `openDay`, counted from 1; before the first one begins it is the last.
 */
export function groupOfDay(rows: readonly { readonly day: number }[], openDay: number): number {
  const days = [...new Set(rows.map(({ day }) => day))];
  return days.filter((day) => day <= openDay).at(-1) ?? days.at(-1) ?? 0;
}

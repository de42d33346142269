/** A list of what `make` gives. Several times as fast as `Array.from` with a length; a login reads thousands. */
export function times<T>(count: number, make: () => T): T[] {
  const values = new Array<T>(count);
  for (let i = 0; i < count; i++) values[i] = make();
  return values;
}

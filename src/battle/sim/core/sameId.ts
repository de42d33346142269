export type Id = string | number;

/** Compares ids, which are numbers from the server and texts in the tables. */
export function sameId(a: Id | null | undefined, b: Id | null | undefined): boolean {
  return a === b || (a !== null && a !== undefined && b !== null && b !== undefined && `${a}` === `${b}`);
}

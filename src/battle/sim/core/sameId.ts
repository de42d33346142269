export type Id = string | number;

/** Ids arrive as numbers from the server and as texts from the tables. */
export function sameId(a: Id | null | undefined, b: Id | null | undefined): boolean {
  return a === b || (a !== null && a !== undefined && b !== null && b !== undefined && `${a}` === `${b}`);
}

/** A number for a name, always the same: what a skeleton looks like depends on it. */
export function numberOf(name: string): number {
  let hash = 7;
  for (const letter of name) hash = (hash * 31 + (letter.codePointAt(0) as number)) >>> 0;
  return hash;
}

/** The entry that belongs to a name. */
export function pickFor<T>(name: string, list: readonly T[]): T {
  return list[numberOf(name) % list.length];
}

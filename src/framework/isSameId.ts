import type { Id } from './requests/Commands';

/** Compares ids, which may be a number in one record and a text in another. */
export function isSameId(a: Id | null | undefined, b: Id): boolean {
  return `${a}` === `${b}`;
}

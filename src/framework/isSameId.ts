import type { Id } from './requests/Commands';

/** An id may come as a number in one record and as a text in the next. */
export function isSameId(a: Id | null | undefined, b: Id): boolean {
  return `${a}` === `${b}`;
}

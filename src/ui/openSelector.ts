/**
 * What a view that was opened by its UI id should select: the index or UI id of a tab, or a row. The value comes alone,
 * as the first of a list, or in a list within a list. With a fallback the result has the fallback's type.
 */
export function openSelector(param: unknown, fallback: number): number;
export function openSelector(param: unknown, fallback: string): string;
export function openSelector<Selector = unknown>(param: unknown): Selector | undefined;
export function openSelector(param: unknown, fallback?: number | string): unknown {
  const selector = firstOf(firstOf(param)) ?? undefined;
  if (fallback === undefined) return selector;
  if (selector === '' || (typeof selector !== 'string' && typeof selector !== 'number')) return fallback;
  if (typeof fallback === 'string') return `${selector}`;
  // Links in tables have their numbers as text.
  return Number.isNaN(Number(selector)) ? fallback : Number(selector);
}

function firstOf(value: unknown): unknown {
  return Array.isArray(value) ? value[0] : value;
}

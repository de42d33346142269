/**
 * What a view that was opened by its UI id is to select: a tab's index, a tab's UI id, a row. The value comes alone,
 * first in a list, or first in a list within a list. With a fallback the answer is of the fallback's kind.
 */
export function openSelector(param: unknown, fallback: number): number;
export function openSelector(param: unknown, fallback: string): string;
export function openSelector<Selector = unknown>(param: unknown): Selector | undefined;
export function openSelector(param: unknown, fallback?: number | string): unknown {
  const selector = firstOf(firstOf(param)) ?? undefined;
  if (fallback === undefined) return selector;
  if (selector === '' || (typeof selector !== 'string' && typeof selector !== 'number')) return fallback;
  if (typeof fallback === 'string') return `${selector}`;
  // Jumps that stand in tables bring their numbers as text.
  return Number.isNaN(Number(selector)) ? fallback : Number(selector);
}

function firstOf(value: unknown): unknown {
  return Array.isArray(value) ? value[0] : value;
}

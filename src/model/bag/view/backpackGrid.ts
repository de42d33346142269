import type { ViewOptions } from '#ui/layout/bind';
import type { ItemVo } from '../ItemVo';

/** The grid that all tabs of the bag share. */
export const BACKPACK_GRID = { grid: true, gap: 20, pad: 16 } as const;
export const BACKPACK_SIZE: ViewOptions = { w: 560, h: 760, gap: 16 };

const PER_LINE = 4;
const LINES = 5;

/** Sorts by quality, then as the table does. Empty places (null) fill up the page, unless there is no item at all. */
export function forBackpack(items: Iterable<ItemVo>): (ItemVo | null)[] {
  const sorted = [...items].sort((a, b) => b.lo.quality - a.lo.quality || b.sort - a.sort);
  const lines = sorted.length ? Math.max(LINES, Math.ceil(sorted.length / PER_LINE)) : 0;
  return Array.from({ length: lines * PER_LINE }, (_, index) => sorted[index] ?? null);
}

import type { ViewOptions } from '#ui/layout/bind';
import type { ItemVo } from '../ItemVo';

/** All tabs of the bag look alike. Four cells stand in a line. */
export const BACKPACK_GRID = { grid: true, gap: 24, pad: 24 } as const;
export const BACKPACK_SIZE: ViewOptions = { w: 560, h: 760, gap: 16 };

/** The best first, then as the table sorts them. */
export function forBackpack(items: Iterable<ItemVo>): ItemVo[] {
  return [...items].sort((a, b) => b.lo.quality - a.lo.quality || b.sort - a.sort);
}

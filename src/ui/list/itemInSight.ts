import type { Node } from '#engine/scene/Node';
import type { VList } from './VList';

/** The cell of an entry, scrolled into sight, for a guide to point at. */
export function itemInSight(list: VList, index: number): Node | undefined {
  if (index < 0) return undefined;
  list.scrollTo(index);
  return list.getCell(index) ?? undefined;
}

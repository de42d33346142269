import type { Node } from '#engine/scene/Node';
import type { VList } from './VList';

/**
 * The cell of an entry, scrolled into sight, for a guide to point at. A finger on the list keeps it where it is: guides
 * look again at any moment, and the tap on that very cell would be lost.
 */
export function itemInSight(list: VList, index: number): Node | undefined {
  if (index < 0) return undefined;
  if (!list.isTouching) list.scrollTo(index);
  return list.getCell(index) ?? undefined;
}

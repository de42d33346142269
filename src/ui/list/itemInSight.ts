import type { Node } from '#engine/scene/Node';
import type { VList } from './VList';

/**
 * The cell of an entry, scrolled into sight, for a guide to point at. Guides look again at any moment: whoever looks
 * around in the list isn't drawn back, and a finger on that very cell isn't shaken off.
 */
export function itemInSight(list: VList, index: number): Node | undefined {
  if (index < 0) return undefined;
  if (!list.isTouching && !list.isBrowsed) {
    list.scrollTo(index);
    // The hand goes there at once.
    list.showCells();
  }
  return list.getCell(index) ?? undefined;
}

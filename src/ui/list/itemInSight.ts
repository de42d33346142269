import type { Node } from '#engine/scene/Node';
import type { VList } from './VList';

/**
 * The cell of an entry, for a guide to point at. It is scrolled into view, unless the player has just scrolled or is
 * pressing the list, as guides call this again and again.
 */
export function itemInSight(list: VList, index: number): Node | undefined {
  if (index < 0) return undefined;
  if (!list.isTouching && !list.isBrowsed) {
    list.scrollTo(index);
    // Shown now, as the guide's hand moves there at once.
    list.showCells();
  }
  return list.getCell(index) ?? undefined;
}

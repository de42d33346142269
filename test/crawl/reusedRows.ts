import type { Node } from '#engine/scene/Node';
import { VList } from '#ui/list/VList';
import { UIUtil } from '#ui/UIUtil';
import { NXImage } from '#ui/widgets/NXImage';
import { shownBelow, textOf } from '../driver/findShown';
import { game } from '../driver/GameDriver';
import { openViews } from './screen';

const CLOCK = /\d:\d\d|\d(秒|分)/;
/** Marks and pictures of a row may come later than its texts. */
const DRAWN_AFTER_MS = 500;

/** What the rows of the open lists still show of others, after they have changed places with them and back. */
export async function leftInRows(): Promise<string[]> {
  const lists: VList[] = [];
  for (const node of openViews().values()) UIUtil.findComponent(node, VList, (list) => lists.push(list));
  const full = lists.filter(({ array, node }) => array.length > 1 && node.visible);
  const before = full.map(rowsOf);
  const arrays = full.map(({ array }) => array);
  for (const list of full) list.array = [...list.array].reverse();
  await game.pass(DRAWN_AFTER_MS);
  full.forEach((list, index) => {
    list.array = arrays[index];
  });
  await game.pass(DRAWN_AFTER_MS);
  return full.flatMap((list, index) => {
    const after = rowsOf(list);
    const changed = before[index]?.filter((row, place) => row !== after[place]) ?? [];
    return changed.map((row) => `${list.node.name}: ${row}`);
  });
}

const rowsOf = (list: VList) => list.array.map((_, index) => lookOf(list.getCell(index)));

function lookOf(row: Node | null): string {
  if (!row) return '';
  const looks = shownBelow(row).flatMap((node) => {
    const look = textOf(node) || node.getComponent(NXImage)?.skin;
    return look && !CLOCK.test(look) ? `${node.name} ${look}` : [];
  });
  return looks.sort().join(', ');
}

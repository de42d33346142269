import type { VList } from '#ui/list/VList';

/** Rows with the latest first. A player who reads further down stays there when new ones come. */
export function showLatest<Item>(list: VList<Item>, rows: VList<Item>['array']): void {
  const { height } = list.contentSize;
  const isReading = list.scrollOffset.y > 0;
  list.array = rows;
  if (isReading) list.scrollBy(0, list.contentSize.height - height);
}

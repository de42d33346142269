/** One entry of a material window: a card, one unit of an item, or the cards that are yet to be made. */
export interface MaterialRow {
  readonly kind: 'card' | 'item' | 'synthesis';
  /** The id of the card or the item. */
  readonly id: number;
  isSelect: boolean;
}

interface Picked {
  readonly onlyIds: ReadonlySet<number>;
  readonly itemMap: ReadonlyMap<number, number>;
}

/** The rows of a material window. Picked ones come first, and among picked and others, items before cards. */
export function materialRows(itemIds: readonly number[], cardIds: readonly number[], picked: Picked): MaterialRow[] {
  const unitsLeft = new Map(picked.itemMap);
  const items = itemIds.map((id): MaterialRow => {
    const left = unitsLeft.get(id) ?? 0;
    unitsLeft.set(id, left - 1);
    return { kind: 'item', id, isSelect: left > 0 };
  });
  const rows = [
    ...items,
    ...cardIds.map((id): MaterialRow => ({ kind: 'card', id, isSelect: picked.onlyIds.has(id) })),
  ];
  return [...rows.filter((row) => row.isSelect), ...rows.filter((row) => !row.isSelect)];
}

import type { UpStarCostParam } from '../../records';

/** Cards, and items that stand in for cards: what is picked for one cost, or what a search must not offer again. */
export class UpStarCostSelection {
  readonly onlyIds: Set<number>;
  /** Units by item id. */
  readonly itemMap = new Map<number, number>();

  constructor(onlyIds: Iterable<number> = []) {
    this.onlyIds = new Set(onlyIds);
  }

  static union(selections: Iterable<UpStarCostSelection>): UpStarCostSelection {
    const all = new UpStarCostSelection();
    for (const selection of selections) all.add(selection);
    return all;
  }

  get size(): number {
    let size = this.onlyIds.size;
    for (const units of this.itemMap.values()) size += units;
    return size;
  }

  /** The selection as requests send it: one entry for each unit. */
  get params(): UpStarCostParam[] {
    const items = [...this.itemMap].flatMap(([itemId, units]) =>
      Array.from({ length: units }, () => ({ martialArtsId: 0, itemId })),
    );
    return [...items, ...[...this.onlyIds].map((martialArtsId) => ({ martialArtsId, itemId: null }))];
  }

  has({ onlyId }: { onlyId: number }): boolean {
    return this.onlyIds.has(onlyId);
  }

  unitsOf(itemId: number): number {
    return this.itemMap.get(itemId) ?? 0;
  }

  addCards(cards: readonly { onlyId: number }[]): this {
    for (const { onlyId } of cards) this.onlyIds.add(onlyId);
    return this;
  }

  /** A negative number takes units away. */
  addUnits(itemId: number, units: number): void {
    const total = this.unitsOf(itemId) + units;
    if (total > 0) this.itemMap.set(itemId, total);
    else this.itemMap.delete(itemId);
  }

  add(other: UpStarCostSelection): this {
    for (const onlyId of other.onlyIds) this.onlyIds.add(onlyId);
    for (const [itemId, units] of other.itemMap) this.addUnits(itemId, units);
    return this;
  }

  remove(other: UpStarCostSelection): this {
    for (const onlyId of other.onlyIds) this.onlyIds.delete(onlyId);
    for (const [itemId, units] of other.itemMap) this.addUnits(itemId, -units);
    return this;
  }

  copy(): UpStarCostSelection {
    return new UpStarCostSelection().add(this);
  }
}

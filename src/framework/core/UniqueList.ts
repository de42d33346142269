// Offered to servers, data and hosts: nothing in the game calls it.

/** A list that contains each item once. Adding an item again moves it to the end. */
export class UniqueList<Item = unknown> {
  private readonly list: Item[];

  constructor(items: readonly Item[] = []) {
    this.list = [...items];
  }

  get length(): number {
    return this.list.length;
  }

  get last(): Item | undefined {
    return this.list[this.list.length - 1];
  }

  get isEmpty(): boolean {
    return this.list.length === 0;
  }

  add(item: Item): void {
    this.remove(item);
    this.list.push(item);
  }

  pop(): Item | undefined {
    return this.list.pop();
  }

  remove(item: Item): void {
    const index = this.list.indexOf(item);
    if (index >= 0) this.list.splice(index, 1);
  }

  contains(item: Item): boolean {
    return this.list.includes(item);
  }

  /** The list itself, or a copy with `clone`. */
  copy(clone = false): Item[] {
    return clone ? [...this.list] : this.list;
  }

  forEach(visit: (item: Item) => void): void {
    for (const item of this.list) visit(item);
  }
}

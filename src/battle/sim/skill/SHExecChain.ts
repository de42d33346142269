interface ChainItem<T> {
  exec(input: T | null): T;
}

/** Runs a list of items one after the other. */
export class SHExecChain<T, Item extends ChainItem<T> = ChainItem<T>> {
  constructor(private list: Item[] = []) {}

  init(list: Item[]): void {
    this.list = list;
  }

  clear(): void {
    this.list = [];
  }

  add(...items: Item[]): void {
    this.list.push(...items);
  }

  remove(item: Item): void {
    const at = this.list.indexOf(item);
    if (at >= 0) this.list.splice(at, 1);
  }

  inster(index: number, item: Item): void {
    this.list.splice(index, 0, item);
  }

  indexOf(item: Item): number {
    return this.list.indexOf(item);
  }

  sort(comparator?: (a: Item, b: Item) => number): void {
    if (comparator) this.list.sort(comparator);
  }

  /** The first item gets the input, and each other one the result of the item before. */
  exec(input: T | null = null): T | null {
    let value = input;
    for (const item of this.list) value = item.exec(value);
    return value;
  }

  /** All items get the same input. Empty results are left out. */
  run(input: T | null = null): T[] {
    return this.list.map((item) => item.exec(input)).filter((result) => result !== null && result !== undefined);
  }
}

/** Values sorted by number, for tables of thresholds. */
export class SortedMap<V> {
  private readonly keys: number[] = [];
  private readonly values: V[] = [];

  get size(): number {
    return this.keys.length;
  }

  set(key: number, value: V): void {
    const at = this.countBelow(key);
    const isKnown = this.keys[at] === key;
    this.keys.splice(at, isKnown ? 1 : 0, key);
    this.values.splice(at, isKnown ? 1 : 0, value);
  }

  get(key: number): V | undefined {
    const at = this.countBelow(key);
    return this.keys[at] === key ? this.values[at] : undefined;
  }

  /** The value of the highest key up to the given one. */
  floor(key: number): V | undefined {
    const at = this.countBelow(key);
    return this.values[this.keys[at] === key ? at : at - 1];
  }

  /** The lowest key from the given one on. */
  ceilingKey(key: number): number | undefined {
    return this.keys[this.countBelow(key)];
  }

  /** In ascending order. */
  entries(): [number, V][] {
    return this.keys.map((key, index) => [key, this.values[index] as V]);
  }

  clear(): void {
    this.keys.length = 0;
    this.values.length = 0;
  }

  private countBelow(key: number): number {
    let low = 0;
    let high = this.keys.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((this.keys[middle] as number) < key) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}

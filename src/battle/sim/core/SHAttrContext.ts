/** Sums by attribute name, in the order in which the names were first added. */
export class SHAttrContext {
  readonly attrMap = new Map<string, number>();

  merge(name: string, value: number): void {
    this.attrMap.set(name, (this.attrMap.get(name) ?? 0) + value);
  }

  getVal(name: string): number {
    return this.attrMap.get(name) ?? 0;
  }
}

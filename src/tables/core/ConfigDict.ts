/**
 * Values by key in the order of the table. Each key is a member too, which suits the debugger and
 * walks over rows; code uses `get`.
 */
export class ConfigDict<Value = unknown> {
  declare readonly keys: string[];
  declare readonly values: Value[];

  constructor(keys: readonly string[] = [], values: readonly Value[] = []) {
    // Hidden, so that a walk over the members meets the entries only.
    Object.defineProperty(this, 'keys', { value: [] });
    Object.defineProperty(this, 'values', { value: [] });
    for (const [i, value] of values.entries()) {
      const key = keys[i];
      if (key !== undefined) this.addPush(key, value);
    }
  }

  addPush(key: string, value: Value): void {
    this.keys.push(key);
    this.values.push(value);
    // A key named like one of our own members stays reachable through `get`.
    if (key in ConfigDict.prototype || key === 'keys' || key === 'values') return;
    (this as Record<string, unknown>)[key] = value;
  }

  get(key: string | number): Value | undefined {
    return this.values[this.keys.lastIndexOf(`${key}`)];
  }

  /** Stops at the first call that returns true. */
  forEach(visit: (key: string, value: Value) => unknown): void {
    for (const [i, value] of this.values.entries()) {
      const key = this.keys[i];
      if (key !== undefined && visit(key, value) === true) return;
    }
  }
}

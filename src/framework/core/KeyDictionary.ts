import { hostConsole } from './hostConsole';

/** Values by keys of any kind, compared by identity. They stay in the order in which they were added. */
export class KeyDictionary<Key = unknown, Value = unknown> {
  /** The live lists, which callers may only read. */
  readonly keys: Key[] = [];
  readonly values: Value[] = [];
  /** Number of running `foreach` calls. Meanwhile nothing can be added or removed. */
  private walks = 0;

  get length(): number {
    return this.keys.length;
  }

  isEmpty(): boolean {
    return this.keys.length === 0;
  }

  set(key: Key, value: Value): void {
    if (this.isLocked()) return;
    const index = this.keys.indexOf(key);
    if (index >= 0) {
      this.values[index] = value;
    } else {
      this.keys.push(key);
      this.values.push(value);
    }
  }

  get(key: Key): Value | undefined {
    return this.values[this.keys.indexOf(key)];
  }

  indexOf(key: Key): number {
    return this.keys.indexOf(key);
  }

  /** Returns false if the key was missing. */
  remove(key: Key): boolean {
    if (this.isLocked()) return false;
    const index = this.keys.indexOf(key);
    if (index < 0) return false;
    this.keys.splice(index, 1);
    this.values.splice(index, 1);
    return true;
  }

  clear(): void {
    this.keys.length = 0;
    this.values.length = 0;
  }

  /** Stops as soon as `visit` returns a true value. */
  foreach(visit?: (key: Key, value: Value, index: number) => unknown): void {
    if (!visit) return;
    this.walks++;
    try {
      const values = this.values.values();
      for (const [i, key] of this.keys.entries()) {
        const next = values.next();
        if (next.done || visit(key, next.value, i)) return;
      }
    } finally {
      this.walks--;
    }
  }

  private isLocked(): boolean {
    if (this.walks === 0) return false;
    hostConsole.warn('字典在迭代过程中不允许做增/删操作。');
    return true;
  }
}

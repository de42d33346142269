import { KeyDictionary } from './KeyDictionary';

type PlainKey = string | number;

const isPlainKey = (key: unknown): key is PlainKey => typeof key === 'string' || typeof key === 'number';

/** Values by text, number or object. Those under texts and numbers are also in an ordered list. */
export class Dictionary<Value = unknown> {
  private map: Record<PlainKey, Value> = Object.create(null);
  private readonly list: Value[] = [];
  /** The key for each place in the list, as two keys may have the same value. */
  private readonly order: string[] = [];
  private readonly byObject = new KeyDictionary<unknown, Value>();

  get length(): number {
    return this.list.length + this.byObject.length;
  }

  /** Adds a value at the end. The new value of a known key keeps the old one's place. */
  push(key: unknown, value: Value): void {
    if (!isPlainKey(key)) {
      this.byObject.set(key, value);
      return;
    }
    if (key in this.map) {
      this.list[this.order.indexOf(`${key}`)] = value;
    } else {
      this.list.push(value);
      this.order.push(`${key}`);
    }
    this.map[key] = value;
  }

  getByKey(key: unknown): Value | undefined {
    return isPlainKey(key) ? this.map[key] : this.byObject.get(key);
  }

  removeByKey(key: unknown): Value | undefined {
    const value = this.getByKey(key);
    if (!isPlainKey(key)) {
      this.byObject.remove(key);
    } else if (key in this.map) {
      delete this.map[key];
      const place = this.order.indexOf(`${key}`);
      this.list.splice(place, 1);
      this.order.splice(place, 1);
    }
    return value;
  }

  /** Returns the key's value. If that is missing, 0, '' or false, the fallback is stored and returned. */
  getOrDefault(key: unknown, fallback: Value): Value {
    const value = this.getByKey(key);
    if (value) return value;
    this.push(key, fallback);
    return fallback;
  }

  getValueByIndex(index: number): Value | undefined {
    return this.list[index];
  }

  /** All keys: whole numbers from the lowest, then texts and then objects, in the order in which they were added. */
  getAllKeys(): unknown[] {
    return [...Object.keys(this.map), ...this.byObject.keys];
  }

  getValueObjs(): Readonly<Record<PlainKey, Value>> {
    return this.map;
  }

  /** The live list of the values under texts and numbers. With `all`, a new list that includes those under objects. */
  getValues(all = false): readonly Value[] {
    return all ? [...this.list, ...this.byObject.values] : this.list;
  }

  /** Visits `getValues()` until `visit` returns a true value. */
  forEach(visit: (value: Value) => unknown): void {
    for (const value of this.list) if (visit(value)) return;
  }

  clear(): void {
    this.map = Object.create(null);
    this.list.length = this.order.length = 0;
    this.byObject.clear();
  }
}

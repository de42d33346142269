import { KeyDictionary } from './KeyDictionary';

type PlainKey = string | number;

const isPlainKey = (key: unknown): key is PlainKey => typeof key === 'string' || typeof key === 'number';

/** Values by text, number or object. Those under texts and numbers also form an ordered list. */
export class Dictionary<Value = unknown> {
  private map: Record<PlainKey, Value> = Object.create(null);
  private readonly list: Value[] = [];
  /** The key of each place in the list: two keys may hold the same value. */
  private readonly order: string[] = [];
  private readonly byObject = new KeyDictionary<unknown, Value>();

  get length(): number {
    return this.list.length + this.byObject.length;
  }

  /** A new value of a known key takes the place of the old one in the list. */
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

  /** Stores the fallback when the key holds nothing, 0, '' or false. */
  getOrDefault(key: unknown, fallback: Value): Value {
    const value = this.getByKey(key);
    if (value) return value;
    this.push(key, fallback);
    return fallback;
  }

  getValueByIndex(index: number): Value | undefined {
    return this.list[index];
  }

  /** Whole numbers first and rising, then the other texts as they came, then the objects. */
  getAllKeys(): unknown[] {
    return [...Object.keys(this.map), ...this.byObject.keys];
  }

  getValueObjs(): Readonly<Record<PlainKey, Value>> {
    return this.map;
  }

  /** The live list of the values under texts and numbers; with `all` a new one that holds the others too. */
  getValues(all = false): readonly Value[] {
    return all ? [...this.list, ...this.byObject.values] : this.list;
  }

  /** Walks `getValues()` until `visit` returns a true value. */
  forEach(visit: (value: Value) => unknown): void {
    for (const value of this.list) if (visit(value)) return;
  }

  clear(): void {
    this.map = Object.create(null);
    this.list.length = this.order.length = 0;
    this.byObject.clear();
  }
}

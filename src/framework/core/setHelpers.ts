declare global {
  interface Set<T> {
    /** All members in a list that is filled anew at each call. Copy it if you keep it. */
    toArray(): T[];
    addAll(list: Iterable<T>): this;
  }
}

const lists = new WeakMap<Set<unknown>, unknown[]>();

const helpers = {
  toArray(this: Set<unknown>): unknown[] {
    const list = lists.get(this) ?? [];
    lists.set(this, list);
    list.length = 0;
    for (const member of this) list.push(member);
    return list;
  },

  addAll(this: Set<unknown>, list: Iterable<unknown>): Set<unknown> {
    for (const member of list) this.add(member);
    return this;
  },
};

for (const [name, value] of Object.entries(helpers)) {
  Object.defineProperty(Set.prototype, name, { value, configurable: true, writable: true });
}

export {};

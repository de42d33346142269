type Plain = Record<string, unknown>;

/** Operations on plain records. */
export class ObjectUtil {
  /** A new record with the same members. */
  static copyObject<T extends object>(obj: T): T {
    return { ...obj };
  }

  /** Copies lists and plain records all the way down; objects of a class are shared. */
  static deepCopyObject<T>(value: T): T {
    if (Array.isArray(value)) return value.map(ObjectUtil.deepCopyObject) as T;
    if (!isPlain(value)) return value;
    return Object.fromEntries(
      Object.entries(value).map(([key, member]) => [key, ObjectUtil.deepCopyObject(member)]),
    ) as T;
  }

  static objectToArray<V>(obj: Readonly<Record<string, V>>): V[] {
    return Object.values(obj);
  }

  /** Adds the source's members to those of the target: numbers are added up, texts joined. */
  static mergeObj(target: Plain, source?: Readonly<Plain> | null): void {
    for (const [key, value] of Object.entries(source ?? {})) {
      const present = Object.hasOwn(target, key) ? target[key] : undefined;
      target[key] = present ? (present as number) + (value as number) : value;
    }
  }

  /** Whether both have the same members with identical values. */
  static compareObject(a?: object | null, b?: object | null): boolean {
    if (a === b) return true;
    const entries = Object.entries(a ?? {});
    if (entries.length !== Object.keys(b ?? {}).length) return false;
    return entries.every(([key, value]) => Object.hasOwn(b as object, key) && (b as Plain)[key] === value);
  }

  static isEmpty(obj: object): boolean {
    for (const _key in obj) return false;
    return true;
  }

  /** Whether the object itself has members with all of these names. */
  static hasAttr(obj: object, names: readonly string[]): boolean {
    return names.every((name) => Object.hasOwn(obj, name));
  }

  /** Visits all members of lists and plain records, the deeper ones first. */
  static walkObject(value: unknown, visit: (key: string | number, value: unknown) => void): void {
    if (Array.isArray(value)) {
      for (const [index, entry] of value.entries()) {
        ObjectUtil.walkObject(entry, visit);
        visit(index, entry);
      }
    } else if (isPlain(value)) {
      for (const [key, member] of Object.entries(value)) {
        ObjectUtil.walkObject(member, visit);
        visit(key, member);
      }
    }
  }
}

function isPlain(value: unknown): value is Plain {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

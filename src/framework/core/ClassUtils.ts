// Offered to servers, data and hosts: nothing in the game calls it.

type Class = abstract new (...args: never[]) => unknown;

/** Helpers for classes and for tables of values. */
export class ClassUtils {
  /** The class of an object, or the class itself. Undefined for null and undefined. */
  static getClass(target: unknown): Class | undefined {
    if (!target) return undefined;
    return typeof target === 'function' ? (target as Class) : ((target as object).constructor as Class);
  }

  static isClass(obj: unknown, cls: Class): boolean {
    return ClassUtils.getClass(obj) === cls;
  }

  /** A record that is sent as an object of this server class. */
  static getSVo(name: string): { _cls_: string } {
    return { _cls_: name };
  }

  /** Whether the table has this key or this value. */
  static hasEnum(table: Readonly<Record<string, unknown>>, value: unknown): boolean {
    const key = String(value);
    return (Object.hasOwn(table, key) && Boolean(table[key])) || Object.values(table).includes(value);
  }

  static getEnum(table: Readonly<Record<string, unknown>>, value: unknown): boolean {
    return ClassUtils.hasEnum(table, value);
  }
}

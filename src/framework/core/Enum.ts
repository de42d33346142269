/**
 * Base of the game's object enums: the members are static fields of the class, declared in the order
 * of their ordinals and keyed by their name.
 */
export class Enum {
  /** Members by their name, for each enum by its server name. The wire decoder uses it. */
  static readonly allEnumMap = new Map<string, Map<string, Enum>>();

  constructor(
    readonly name: string,
    readonly ordinal = 0,
  ) {}

  toString(): string {
    return this.name;
  }

  static getTypeFromName<E extends Enum>(this: EnumClass<E>, name: string): E | undefined {
    const member = Object.hasOwn(this, name) ? (this as unknown as Record<string, unknown>)[name] : undefined;
    return member instanceof Enum ? (member as E) : undefined;
  }

  static getTypeFromOrdinal<E extends Enum>(this: EnumClass<E>, ordinal: number | string): E | undefined {
    return Enum.membersOf(this).find((member) => member.ordinal === Number(ordinal));
  }

  /** Finds a member by its name if that is a text, otherwise by its ordinal. */
  static getType<E extends Enum>(this: EnumClass<E>, nameOrOrdinal: string | number): E | undefined {
    const found =
      typeof nameOrOrdinal === 'string'
        ? Enum.getTypeFromName.call(this as never, nameOrOrdinal)
        : Enum.getTypeFromOrdinal.call(this as never, nameOrOrdinal);
    return found as E | undefined;
  }

  static getAllEnum<E extends Enum>(this: EnumClass<E>): E[] {
    return Enum.membersOf(this);
  }

  static forEach<E extends Enum>(this: EnumClass<E>, visit: (member: E) => void): void {
    for (const member of Enum.membersOf(this)) visit(member);
  }

  private static membersOf<E extends Enum>(cls: EnumClass<E>): E[] {
    return Object.values(cls).filter((value): value is E => value instanceof Enum);
  }
}

// biome-ignore lint/suspicious/noExplicitAny: subclasses choose their own constructor
export type EnumClass<E extends Enum> = (new (...args: any[]) => E) & object;

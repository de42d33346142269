import { Enum } from '#framework/core/Enum';

/** A server enum as the protocol description names it. */
export class EnumDef {
  constructor(
    readonly code: number,
    readonly name: string,
    /** Member names by ordinal. */
    readonly values: readonly string[],
  ) {}

  /** The client's own member when it has registered one under the server's class name, else the member's name. */
  getValue(ordinal: number): Enum | string | null {
    const name = this.values[ordinal];
    if (name === undefined) return null;
    return Enum.allEnumMap.get(this.name)?.get(name) ?? name;
  }
}

export interface FieldDef {
  /** Position in the type. */
  readonly code: number;
  readonly name: string;
}

/** A server record type: its fields travel by position. */
export class TypeDef {
  readonly fields: readonly FieldDef[];

  constructor(
    readonly code: number,
    readonly name: string,
    fieldNames: readonly string[],
  ) {
    this.fields = fieldNames.map((field, position) => ({ code: position, name: field }));
  }
}

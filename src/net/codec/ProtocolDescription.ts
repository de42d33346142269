import { Byte } from '#framework/core/Byte';
import { EnumDef, TypeDef } from './definitions';

const ENUM_ENTRY = 0;
const TYPE_ENTRY = 1;

/** The server's enums and record types, by code and by class name. A later entry replaces an earlier one. */
export class ProtocolDescription {
  readonly enumsByCode = new Map<number, EnumDef>();
  readonly enumsByName = new Map<string, EnumDef>();
  readonly typesByCode = new Map<number, TypeDef>();
  readonly typesByName = new Map<string, TypeDef>();

  add(definition: EnumDef | TypeDef): void {
    if (definition instanceof EnumDef) {
      this.enumsByCode.set(definition.code, definition);
      this.enumsByName.set(definition.name, definition);
    } else {
      this.typesByCode.set(definition.code, definition);
      this.typesByName.set(definition.name, definition);
    }
  }

  static parse(bytes: ArrayBuffer | Uint8Array): ProtocolDescription {
    const description = new ProtocolDescription();
    const buffer = new Byte(bytes);
    buffer.endian = Byte.BIG_ENDIAN;
    while (buffer.bytesAvailable > 0) {
      const kind = buffer.readUint8();
      // Entries of an unknown kind, from a newer server, are passed over byte by byte.
      if (kind !== ENUM_ENTRY && kind !== TYPE_ENTRY) continue;
      const code = buffer.readInt16();
      const name = readName(buffer);
      const members = Array.from({ length: Math.max(0, buffer.readInt16()) }, () => readName(buffer));
      description.add(kind === ENUM_ENTRY ? new EnumDef(code, name, members) : new TypeDef(code, name, members));
    }
    return description;
  }

  /** The bytes that `parse` reads; the server sends them compressed. */
  toBytes(): Uint8Array {
    const buffer = new Byte();
    buffer.endian = Byte.BIG_ENDIAN;
    for (const { code, name, values } of this.enumsByCode.values()) writeEntry(buffer, ENUM_ENTRY, code, name, values);
    for (const { code, name, fields } of this.typesByCode.values()) {
      const names = fields.map((field) => field.name);
      writeEntry(buffer, TYPE_ENTRY, code, name, names);
    }
    return new Uint8Array(buffer.buffer);
  }
}

function readName(buffer: Byte): string {
  return buffer.readUTFBytes(buffer.readInt16());
}

function writeEntry(buffer: Byte, kind: number, code: number, name: string, members: readonly string[]): void {
  buffer.writeByte(kind).writeInt16(code).writeVariable(name).writeInt16(members.length);
  for (const member of members) buffer.writeVariable(member);
}

import { Byte } from '#framework/core/Byte';
import { hostConsole } from '#framework/core/hostConsole';
import { BaseProxy } from './BaseProxy';
import type { EnumDef, TypeDef } from './definitions';
import type { Transfer } from './Transfer';
import { TypeTag } from './TypeTag';

/** One reading or writing of a value: the bytes together with the codec that knows the types. */
export class Context {
  buffer!: Byte;
  transfer!: Transfer;

  init(buffer: Byte, transfer: Transfer): void {
    this.buffer = buffer;
    this.transfer = transfer;
  }

  /** Reads the value that follows a tag which has been read. */
  getValue(tag: number): unknown {
    const { transfer } = this;
    const kind = tag & BaseProxy.TYPE_MASK;
    // Most values are of these two kinds, and direct calls to their classes are faster.
    if (kind === TypeTag.NUMBER) return transfer.number.getValue(this, tag);
    if (kind === TypeTag.STRING) return transfer.string.getValue(this, tag);
    const proxy = transfer.getProxy(tag);
    if (proxy) return proxy.getValue(this, tag);
    hostConsole.log('Context::getValue => WrongTypeException');
    return null;
  }

  /** Writes the tag and the data of a value. */
  setValue(value: unknown): void {
    const proxy = this.transfer.getProxy(kindOf(value));
    if (proxy) proxy.setValue(this, value);
    else hostConsole.log('Context::setValue => WrongTypeException');
  }

  /** The server's description of the class that the value names under "_cls_", if there is one. */
  getTypeDef(value: unknown): TypeDef | EnumDef | undefined {
    const name = (value as { _cls_?: unknown })._cls_;
    if (typeof name !== 'string') return undefined;
    return this.transfer.getTypeName(name) ?? this.transfer.getEnumName(name);
  }
}

function kindOf(value: unknown): TypeTag {
  if (value === null || value === undefined) return TypeTag.NULL;
  if (typeof value === 'number') return TypeTag.NUMBER;
  if (typeof value === 'string') return TypeTag.STRING;
  if (typeof value === 'boolean') return TypeTag.BOOLEAN;
  const { name, ordinal } = value as { name?: unknown; ordinal?: unknown };
  if (name !== undefined && name !== null && ordinal !== undefined && ordinal !== null) return TypeTag.ENUM;
  if (Array.isArray(value)) return TypeTag.ARRAY;
  if (value instanceof Date) return TypeTag.DATE_TIME;
  if (value instanceof Byte || value instanceof Uint8Array || value instanceof ArrayBuffer) {
    return TypeTag.BYTE_ARRAY;
  }
  return TypeTag.OBJECT;
}

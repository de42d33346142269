import { Byte } from '#framework/core/Byte';
import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

/** Bytes as they are. */
export class ByteArrayProxy extends BaseProxy {
  constructor() {
    super(TypeTag.BYTE_ARRAY, 'ByteArrayProxy');
  }

  /** A copy, so that the value outlives the message; null when there are no bytes. */
  getValue({ buffer }: Context, tag: number): ArrayBuffer | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    const length = this.readVarInt32(buffer, buffer.readUint8());
    if (length > buffer.bytesAvailable) return this.refuse('EOFError');
    return length === 0 ? null : buffer.readArrayBuffer(length);
  }

  setValue({ buffer }: Context, value: unknown): void {
    const bytes = value instanceof Byte ? value.filled : (value as ArrayBuffer | Uint8Array);
    buffer.writeByte(TypeTag.BYTE_ARRAY);
    this.putVarInt32(buffer, bytes.byteLength);
    buffer.writeArrayBuffer(bytes);
  }
}

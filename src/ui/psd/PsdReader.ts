// Offered to servers, data and hosts: nothing in the game calls it.

import { Byte } from '#framework/core/Byte';

/** Longer lengths than five groups of seven bits do not occur. */
const MAX_LENGTH_SHIFT = 28;

/** Reads the values of an exported layout file; little-endian. Reading past its end throws. */
export class PsdReader {
  private readonly bytes: Byte;

  constructor(data: ArrayBuffer) {
    this.bytes = new Byte(data);
    this.bytes.endian = Byte.LITTLE_ENDIAN;
  }

  readByte(): number {
    return this.bytes.readUint8();
  }

  readBoolean(): boolean {
    return this.bytes.readUint8() !== 0;
  }

  readInt(): number {
    return this.bytes.readInt32();
  }

  readFloat(): number {
    return this.bytes.readFloat32();
  }

  /** Its length comes first, seven bits a byte from the lowest on; the top bit says that more follow. */
  readString(): string {
    let length = 0;
    for (let shift = 0; ; shift += 7) {
      if (shift > MAX_LENGTH_SHIFT) throw new Error('PSD layout: a text has no readable length');
      const byte = this.bytes.readUint8();
      length += (byte & 0x7f) * 2 ** shift;
      if (byte < 0x80) return this.bytes.readUTFBytes(length);
    }
  }
}

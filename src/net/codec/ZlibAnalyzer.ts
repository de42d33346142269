import { Unzlib, zlibSync } from 'fflate';

/** Packed bytes are unpacked in slices of this size, so that the size of the result is checked between them. */
const SLICE = 2 ** 14;
/** No message of the game is nearly as long. Without this limit a few packed bytes could fill the whole memory. */
const MOST_BYTES = 2 ** 26;

const encoder = new TextEncoder();

/** The compression of the wire: zlib streams. */
export class ZlibAnalyzer {
  static readonly TYPE = 'zlib';

  /** Throws when the bytes are no zlib stream, or unpack to more than any message has. */
  static analyzeData(bytes: ArrayBuffer | Uint8Array, mostBytes = MOST_BYTES): Uint8Array {
    const packed = bytes instanceof Uint8Array ? bytes : new Uint8Array(bytes);
    if (packed.length === 0) throw new RangeError('An empty zlib stream');
    const parts: Uint8Array[] = [];
    let size = 0;
    const stream = new Unzlib((part) => {
      parts.push(part);
      size += part.length;
      if (size > mostBytes) throw new RangeError(`More than ${mostBytes} bytes in a zlib stream`);
    });
    for (let at = 0, isLast = false; !isLast; at += SLICE) {
      isLast = at + SLICE >= packed.length;
      stream.push(packed.subarray(at, at + SLICE), isLast);
    }
    return joined(parts, size);
  }

  /** A text is taken as UTF-8. */
  static compressData(data: string | ArrayBuffer | Uint8Array): Uint8Array {
    if (typeof data === 'string') return zlibSync(encoder.encode(data));
    return zlibSync(data instanceof Uint8Array ? data : new Uint8Array(data));
  }
}

function joined(parts: readonly Uint8Array[], size: number): Uint8Array {
  const whole = new Uint8Array(size);
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

import { unzlibSync, zlibSync } from 'fflate';

const encoder = new TextEncoder();

/** The compression of the wire: zlib streams. */
export class ZlibAnalyzer {
  static readonly TYPE = 'zlib';

  /** Throws when the bytes are no zlib stream. */
  static analyzeData(bytes: ArrayBuffer | Uint8Array): Uint8Array {
    return unzlibSync(bytes instanceof Uint8Array ? bytes : new Uint8Array(bytes));
  }

  /** A text is taken as UTF-8. */
  static compressData(data: string | ArrayBuffer | Uint8Array): Uint8Array {
    if (typeof data === 'string') return zlibSync(encoder.encode(data));
    return zlibSync(data instanceof Uint8Array ? data : new Uint8Array(data));
  }
}

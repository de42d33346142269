export type Endian = 'littleEndian' | 'bigEndian';

const encoder = new TextEncoder();
const decoder = new TextDecoder();
const LONGEST_KNOWN_TEXT = 32;
/** The number of short texts that are kept. It has to be a power of two. */
const KNOWN_TEXT_SLOTS = 4096;
const knownTexts: (string | undefined)[] = new Array(KNOWN_TEXT_SLOTS).fill(undefined);
/** One list for each length, used again for every text, as creating one takes longer than reading the text. */
const codesByLength = Array.from({ length: LONGEST_KNOWN_TEXT + 1 }, (_, length) => new Array<number>(length).fill(0));

/** A growing byte buffer with one position for reading and writing. Reading past the end throws. */
export class Byte {
  static readonly LITTLE_ENDIAN: Endian = 'littleEndian';
  static readonly BIG_ENDIAN: Endian = 'bigEndian';

  endian: Endian = Byte.LITTLE_ENDIAN;
  pos = 0;
  private bytes: Uint8Array<ArrayBuffer>;
  private view: DataView<ArrayBuffer>;
  private size: number;

  constructor(data?: ArrayBuffer | Uint8Array) {
    this.bytes = new Uint8Array(0);
    this.view = new DataView(this.bytes.buffer);
    this.size = 0;
    if (data) this.reset(data);
  }

  /** Reads from the start of these bytes without copying them. Writing past their end makes a copy. */
  reset(data: ArrayBuffer | Uint8Array): this {
    this.bytes = data instanceof Uint8Array ? (data as Uint8Array<ArrayBuffer>) : new Uint8Array(data);
    this.view = new DataView(this.bytes.buffer, this.bytes.byteOffset, this.bytes.byteLength);
    this.size = this.bytes.byteLength;
    this.pos = 0;
    return this;
  }

  clear(): this {
    this.pos = 0;
    this.size = 0;
    return this;
  }

  get length(): number {
    return this.size;
  }

  set length(value: number) {
    this.reserve(value);
    if (value > this.size) this.bytes.fill(0, this.size, value);
    this.size = value;
    if (this.pos > value) this.pos = value;
  }

  get bytesAvailable(): number {
    return this.size - this.pos;
  }

  /** A copy of the filled bytes. */
  get buffer(): ArrayBuffer {
    return this.bytes.slice(0, this.size).buffer;
  }

  /** The filled bytes themselves, valid until the next write. */
  get filled(): Uint8Array<ArrayBuffer> {
    return this.bytes.subarray(0, this.size);
  }

  readUint8(): number {
    return this.view.getUint8(this.take(1));
  }

  getUint8(): number {
    return this.readUint8();
  }

  /** Reads a signed byte. */
  readByte(): number {
    return this.view.getInt8(this.take(1));
  }

  readInt16(): number {
    return this.view.getInt16(this.take(2), this.isLittle);
  }

  readUint16(): number {
    return this.view.getUint16(this.take(2), this.isLittle);
  }

  readInt32(): number {
    return this.view.getInt32(this.take(4), this.isLittle);
  }

  getInt32(): number {
    return this.readInt32();
  }

  readUint32(): number {
    return this.view.getUint32(this.take(4), this.isLittle);
  }

  readFloat32(): number {
    return this.view.getFloat32(this.take(4), this.isLittle);
  }

  readFloat64(): number {
    return this.view.getFloat64(this.take(8), this.isLittle);
  }

  getFloat64(): number {
    return this.readFloat64();
  }

  /** Without a length, all remaining bytes are read. */
  readUTFBytes(length: number = this.bytesAvailable): string {
    const at = this.take(length);
    return this.shortText(at, length) ?? decoder.decode(this.bytes.subarray(at, at + length));
  }

  /** Skips an ASCII text that follows its length in one byte. With any other bytes it returns false and stays. */
  skipText(text: string): boolean {
    const { bytes } = this;
    const start = this.pos + 1;
    const end = start + text.length;
    if (end > this.size || bytes[start - 1] !== text.length || text.length > 0x7f) return false;
    for (let i = start; i < end; i++) {
      const code = text.charCodeAt(i - start);
      if (code > 0x7f || bytes[i] !== code) return false;
    }
    this.pos = end;
    return true;
  }

  readArrayBuffer(length: number = this.bytesAvailable): ArrayBuffer {
    const at = this.take(length);
    return this.bytes.slice(at, at + length).buffer;
  }

  /** Reads a text that follows its length in 16 bits, or in 32 bits if `long` is set. */
  readVariable(long = false): string {
    return this.readUTFBytes(long ? this.readUint32() : this.readUint16());
  }

  writeByte(value: number): this {
    const at = this.grow(1);
    this.view.setUint8(at, value & 0xff);
    return this;
  }

  writeInt16(value: number): this {
    const at = this.grow(2);
    this.view.setInt16(at, value, this.isLittle);
    return this;
  }

  writeUint16(value: number): this {
    const at = this.grow(2);
    this.view.setUint16(at, value, this.isLittle);
    return this;
  }

  writeInt32(value: number): this {
    const at = this.grow(4);
    this.view.setInt32(at, value, this.isLittle);
    return this;
  }

  writeUint32(value: number): this {
    const at = this.grow(4);
    this.view.setUint32(at, value, this.isLittle);
    return this;
  }

  writeFloat32(value: number): this {
    const at = this.grow(4);
    this.view.setFloat32(at, value, this.isLittle);
    return this;
  }

  writeFloat64(value: number): this {
    const at = this.grow(8);
    this.view.setFloat64(at, value, this.isLittle);
    return this;
  }

  writeUTFBytes(text: string): this {
    return this.writeArrayBuffer(encoder.encode(text));
  }

  /** The counterpart of `readVariable`. */
  writeVariable(text: string, long = false): this {
    const bytes = encoder.encode(text);
    if (long) this.writeUint32(bytes.byteLength);
    else this.writeUint16(bytes.byteLength);
    return this.writeArrayBuffer(bytes);
  }

  /** With a `count` of 0, or without one, all bytes from `offset` on are written. */
  writeArrayBuffer(data: ArrayBuffer | Uint8Array, offset = 0, count = 0): this {
    const source = data instanceof Uint8Array ? data : new Uint8Array(data);
    const end = count > 0 ? offset + count : source.byteLength;
    if (end > source.byteLength) throw new RangeError(`Byte: ${end} bytes asked of ${source.byteLength}`);
    const at = this.grow(end - offset);
    this.bytes.set(source.subarray(offset, end), at);
    return this;
  }

  /** Returns a kept copy of an ASCII text, as keys and names are repeated. Null if the decoder has to read it. */
  private shortText(at: number, length: number): string | null {
    if (length > LONGEST_KNOWN_TEXT) return null;
    const { bytes } = this;
    const end = at + length;
    let hash = length;
    for (let i = at; i < end; i++) {
      const byte = bytes[i] ?? 0;
      if (byte > 0x7f) return chineseText(bytes, at, end);
      hash = (Math.imul(hash, 31) + byte) | 0;
    }
    const slot = hash & (KNOWN_TEXT_SLOTS - 1);
    const known = knownTexts[slot];
    if (known?.length === length && isSameText(known, bytes, at)) return known;
    const text = String.fromCharCode(...bytes.subarray(at, end));
    knownTexts[slot] = text;
    return text;
  }

  private get isLittle(): boolean {
    return this.endian === Byte.LITTLE_ENDIAN;
  }

  private take(count: number): number {
    const at = this.pos;
    if (!(count >= 0) || at + count > this.size) {
      throw new RangeError(`Byte: ${count} bytes asked at ${at} of ${this.size}`);
    }
    this.pos = at + count;
    return at;
  }

  private grow(count: number): number {
    const at = this.pos;
    const end = at + count;
    this.reserve(end);
    if (end > this.size) this.size = end;
    this.pos = end;
    return at;
  }

  private reserve(capacity: number): void {
    if (capacity <= this.bytes.byteLength) return;
    const next = new Uint8Array(Math.max(capacity, this.bytes.byteLength * 2, 64));
    next.set(this.bytes.subarray(0, this.size));
    this.bytes = next;
    this.view = new DataView(next.buffer);
  }
}

function isSameText(text: string, bytes: Uint8Array, at: number): boolean {
  for (let i = 0; i < text.length; i++) if (text.charCodeAt(i) !== bytes[at + i]) return false;
  return true;
}

/** Reads names faster than the decoder does. Null unless all characters are ASCII or from U+1000 to U+CFFF. */
function chineseText(bytes: Uint8Array, start: number, end: number): string | null {
  let length = 0;
  // Counts the characters: each has exactly one byte that doesn't continue another.
  for (let at = start; at < end; at++) if (((bytes[at] ?? 0) & 0xc0) !== 0x80) length++;
  const codes = codesByLength[length];
  if (!codes) return null;
  let at = start;
  for (let i = 0; i < length; i++) {
    const first = bytes[at++] ?? 0;
    if (first < 0x80) {
      codes[i] = first;
      continue;
    }
    const second = bytes[at++] ?? 0;
    const third = bytes[at++] ?? 0;
    const isWhole = at <= end && (second & 0xc0) === 0x80 && (third & 0xc0) === 0x80;
    if (!isWhole || first <= 0xe0 || first >= 0xed) return null;
    codes[i] = ((first & 0x0f) << 12) | ((second & 0x3f) << 6) | (third & 0x3f);
  }
  return at === end ? String.fromCharCode(...codes) : null;
}

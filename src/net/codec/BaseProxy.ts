import type { Byte } from '#framework/core/Byte';
import { hostConsole } from '#framework/core/hostConsole';
import type { Context } from './Context';
import { Long } from './Long';
import type { TypeTag } from './TypeTag';

const WORD = 2 ** 32;
const LARGEST_64 = 2 ** 64;

/** Reads and writes one kind of value. The tag has been read already when `getValue` is called. */
export abstract class BaseProxy {
  static readonly TYPE_MASK = 0xf0;
  static readonly NUMBER_MASK = 0x0f;
  static readonly SIGNAL_MASK = 7;
  /** Flag in a tag: the number is negative. */
  static readonly FLAG_0X08 = 0x08;
  /** Flag in the first byte of a var-int: the low bits count the bytes that follow. */
  static readonly FLAG_0X80 = 0x80;

  constructor(
    readonly kind: TypeTag,
    private readonly name: string,
  ) {}

  abstract getValue(context: Context, tag: number): unknown;
  abstract setValue(context: Context, value: unknown): void;

  getFlagTypes(tag: number): number {
    return tag & BaseProxy.TYPE_MASK;
  }

  getFlagSignal(tag: number): number {
    return tag & BaseProxy.SIGNAL_MASK;
  }

  /** Reads the rest of a magnitude whose first byte has been read. */
  readVarInt32(buffer: Byte, first: number): number {
    return first < BaseProxy.FLAG_0X80 ? first : readBytes(buffer, first & BaseProxy.NUMBER_MASK);
  }

  /** Exact up to 2^53. */
  readVarInt64(buffer: Byte, first: number): number {
    return this.readVarInt32(buffer, first);
  }

  /** The magnitude as two words, for numbers that need all 64 bits. */
  readLong(buffer: Byte, first: number, isNegative = false): Long {
    if (first < BaseProxy.FLAG_0X80) return Long.valueOf(0, first, isNegative);
    const high = readBytes(buffer, (first & BaseProxy.NUMBER_MASK) - 4);
    return Long.valueOf(high, readBytes(buffer, Math.min(4, first & BaseProxy.NUMBER_MASK)), isNegative);
  }

  putVarInt32(buffer: Byte, magnitude: number): void {
    this.putWords(buffer, Math.floor(magnitude / WORD), magnitude % WORD);
  }

  putVarInt64(buffer: Byte, magnitude: number): void {
    if (magnitude >= LARGEST_64) this.putWords(buffer, WORD - 1, WORD - 1);
    else this.putWords(buffer, Math.floor(magnitude / WORD), magnitude % WORD);
  }

  putLong(buffer: Byte, magnitude: Long): void {
    this.putWords(buffer, magnitude.mostSigBits, magnitude.leastSigBits);
  }

  /** Logs one line about a value that can't be read, and returns null in its place. */
  protected refuse(reason: string): null {
    hostConsole.log(`${this.name}::getValue => ${reason}`);
    return null;
  }

  protected isOwnTag(tag: number): boolean {
    return this.getFlagTypes(tag) === this.kind;
  }

  /** Writes a magnitude: one byte below 128, otherwise the number of bytes and then the bytes, highest first. */
  private putWords(buffer: Byte, high: number, low: number): void {
    if (high === 0 && low < BaseProxy.FLAG_0X80) {
      buffer.writeByte(low);
      return;
    }
    const count = high > 0 ? 4 + byteCount(high) : byteCount(low);
    buffer.writeByte(BaseProxy.FLAG_0X80 | count);
    for (let at = count - 1; at >= 0; at--) buffer.writeByte(at >= 4 ? high >>> ((at - 4) * 8) : low >>> (at * 8));
  }
}

function byteCount(word: number): number {
  if (word > 0xffffff) return 4;
  if (word > 0xffff) return 3;
  return word > 0xff ? 2 : 1;
}

function readBytes(buffer: Byte, count: number): number {
  let value = 0;
  for (let left = count; left > 0; left--) value = value * 256 + buffer.readUint8();
  return value;
}

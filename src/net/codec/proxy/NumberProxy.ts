import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { Long } from '../Long';
import { TypeTag } from '../TypeTag';

/** From here on a whole number arrives as decimal text, so that no id loses a digit. */
const SMALLEST_TEXT = 2 ** 50 + 2 ** 32;
const SMALLEST_INT32 = -(2 ** 31);
const LARGEST_INT32 = 2 ** 31 - 1;

/** Whole numbers and fractions, each in the smallest form that holds it. */
export class NumberProxy extends BaseProxy {
  static readonly INT32 = 1;
  static readonly INT64 = 2;
  static readonly FLOAT = 3;
  static readonly DOUBLE = 4;

  constructor(private readonly exactFractions: boolean) {
    super(TypeTag.NUMBER, 'NumberProxy');
  }

  getValue({ buffer }: Context, tag: number): number | string | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    const isNegative = (tag & BaseProxy.FLAG_0X08) !== 0;
    switch (this.getFlagSignal(tag)) {
      case NumberProxy.INT32: {
        const magnitude = this.readVarInt32(buffer, buffer.readUint8());
        return isNegative ? 0 - magnitude : magnitude;
      }
      case NumberProxy.INT64: {
        const first = buffer.readUint8();
        // Most numbers are times and are returned as they are; an id may be too large for a number.
        const start = buffer.pos;
        const magnitude = this.readVarInt64(buffer, first);
        if (magnitude < SMALLEST_TEXT) return isNegative ? 0 - magnitude : magnitude;
        buffer.pos = start;
        return this.readLong(buffer, first, isNegative).toString(10);
      }
      case NumberProxy.FLOAT:
        return buffer.readFloat32();
      case NumberProxy.DOUBLE:
        return buffer.readFloat64();
      default:
        return this.refuse('UnknowSignalException');
    }
  }

  setValue({ buffer }: Context, value: unknown): void {
    if (value instanceof Long) {
      buffer.writeByte(tagOf(NumberProxy.INT64, value.nevigate));
      this.putLong(buffer, value);
      return;
    }
    // The wire has no form for NaN and infinity, which are sent as 0.
    const number = Number.isFinite(value) ? (value as number) : 0;
    const magnitude = Math.abs(number);
    if (!Number.isInteger(number)) {
      buffer.writeByte(tagOf(this.exactFractions ? NumberProxy.DOUBLE : NumberProxy.FLOAT, number < 0));
      if (this.exactFractions) buffer.writeFloat64(number);
      else buffer.writeFloat32(number);
    } else if (number >= SMALLEST_INT32 && number <= LARGEST_INT32) {
      buffer.writeByte(tagOf(NumberProxy.INT32, number < 0));
      this.putVarInt32(buffer, magnitude);
    } else {
      buffer.writeByte(tagOf(NumberProxy.INT64, number < 0));
      this.putVarInt64(buffer, magnitude);
    }
  }
}

function tagOf(signal: number, isNegative: boolean): number {
  return TypeTag.NUMBER | signal | (isNegative ? BaseProxy.FLAG_0X08 : 0);
}

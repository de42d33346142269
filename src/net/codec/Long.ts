const WORD = 2 ** 32;
/** Texts of long numbers are cached, as ids come again and again. The cache is emptied when it reaches this size. */
const CACHE_LIMIT = 4096;
const cache = new Map<string, Long>();

/** A 64-bit whole number that a double can't hold exactly, as two unsigned 32-bit words. */
export class Long {
  private decimal: string | undefined;

  private constructor(
    readonly mostSigBits: number,
    readonly leastSigBits: number,
    /** True for a negative number; the words hold the magnitude. */
    readonly nevigate: boolean,
  ) {}

  static valueOf(high: number, low: number, isNegative: boolean): Long {
    const key = `${isNegative ? '-' : ''}${high}:${low}`;
    let long = cache.get(key);
    if (!long) {
      if (cache.size >= CACHE_LIMIT) cache.clear();
      long = new Long(high, low, isNegative);
      cache.set(key, long);
    }
    return long;
  }

  toNumber(): number {
    const magnitude = this.mostSigBits * WORD + this.leastSigBits;
    return this.nevigate ? -magnitude : magnitude;
  }

  toString(radix = 10): string {
    if (radix === 10 && this.decimal !== undefined) return this.decimal;
    const magnitude = (BigInt(this.mostSigBits) << 32n) | BigInt(this.leastSigBits);
    const text = (this.nevigate ? '-' : '') + magnitude.toString(radix);
    if (radix === 10) this.decimal = text;
    return text;
  }
}

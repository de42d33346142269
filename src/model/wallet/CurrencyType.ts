import { Enum } from '#framework/core/Enum';

/** The currencies. Their ordinal is the code in costs and rewards. The server adds more than these two. */
export class CurrencyType extends Enum {
  static readonly COPPER = new CurrencyType('COPPER', 0);
  static readonly GOLD = new CurrencyType('GOLD', 1);

  /** Adds the currencies that are missing here. `names` is the server's whole list. */
  static complete(names: readonly string[]): void {
    for (const [ordinal, name] of names.entries()) {
      if (!CurrencyType.getTypeFromOrdinal(ordinal)) {
        Object.defineProperty(CurrencyType, name, { value: new CurrencyType(name, ordinal), enumerable: true });
      }
    }
  }
}

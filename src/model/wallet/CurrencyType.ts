import { Enum } from '#framework/core/Enum';

/** The currencies; the ordinal is the code that costs and rewards give. */
export class CurrencyType extends Enum {
  static readonly COPPER = new CurrencyType('COPPER', 0);
  static readonly GOLD = new CurrencyType('GOLD', 1);
}

/** Currencies by the code under which costs and rewards name them; the client learns them from here. */
export const CURRENCIES = ['COPPER', 'GOLD'];

/** The player's money. Every currency that the tables name by a code must stand in `CURRENCIES`. */
export class Wallet {
  readonly currencyMap: Record<string, number> = { COPPER: 1000, GOLD: 50 };

  /** The `contents` of the record, if it has any, or null when there is too little. */
  change(code: number, amount: number): unknown {
    const type = CURRENCIES[code];
    if (!type) throw new Error(`Sandbox: no currency has the code ${code}; add it in Wallet.ts`);
    const left = (this.currencyMap[type] ?? 0) + amount;
    if (left < 0) return null;
    this.currencyMap[type] = left;
    return amount < 0 ? [{ type, alter: amount }] : undefined;
  }
}

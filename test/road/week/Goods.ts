import itemFeature from '#sandbox/features/item';
import { world } from '#sandbox/game/acceptPlayer';
import { CURRENCIES } from '#sandbox/game/Wallet';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';

const MONEY: Readonly<Record<string, string>> = { COPPER: '铜钱', GOLD: '元宝' };
/** A player who has this many times more of a thing than they ever spent has no use for it. */
const HOARD = 3;

interface Account {
  left: number;
  gained: number;
  spent: number;
  /** What was paid last. */
  price: number;
  gainedBefore: number;
  daysLacking: number;
  daysPilingUp: number;
}

const EMPTY: Account = { left: 0, gained: 0, spent: 0, price: 0, gainedBefore: 0, daysLacking: 0, daysPilingUp: 0 };

/** What comes into the player's bag and wallet, and what goes out of them. */
export class Goods {
  private readonly accounts = new Map<string, Account>();
  private days = 0;

  /** Notes what came and went. Call it after every request, or a gain would hide an expense. */
  note(): void {
    const [player] = world.allPlayers();
    if (!player) return;
    for (const { baseId, amount } of player.stateOf(itemFeature).itemVos) this.count(String(baseId), amount);
    for (const currency of CURRENCIES) this.count(currency, player.wallet.currencyMap[currency] ?? 0);
  }

  /** Call it every evening. */
  closeDay(): void {
    this.days++;
    for (const [thing, account] of this.accounts) {
      const { left, gained, spent, price } = account;
      if (spent > 0 && left < price) account.daysLacking++;
      if (this.isHoarded(thing) && gained > account.gainedBefore) account.daysPilingUp++;
      account.gainedBefore = gained;
    }
  }

  /** Things that were used up on most evenings, so that the next step couldn't be paid. */
  lacking(): string[] {
    return this.describe(({ daysLacking }) => daysLacking);
  }

  /** Things of which more came on most days, and hardly any was spent. */
  pilingUp(): string[] {
    return this.describe(({ daysPilingUp }) => daysPilingUp);
  }

  /** Whether what is left of an item's id or a currency's name would pay for many more steps. */
  isHoarded(thing: string): boolean {
    const { left, spent } = this.accounts.get(thing) ?? EMPTY;
    return left > HOARD * spent;
  }

  private count(thing: string, left: number): void {
    const account = this.accounts.get(thing) ?? { ...EMPTY };
    this.accounts.set(thing, account);
    const gain = left - account.left;
    account.left = left;
    if (gain > 0) account.gained += gain;
    if (gain < 0) {
      account.spent -= gain;
      account.price = -gain;
    }
  }

  private describe(daysOf: (account: Account) => number): string[] {
    return [...this.accounts]
      .filter(([, account]) => daysOf(account) > this.days / 2)
      .map(([thing, { left, gained }]) => `${MONEY[thing] ?? ItemConfigLO.get(Number(thing))?.name} ${left}/${gained}`);
  }
}

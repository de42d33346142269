import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { ConvoyCart } from './ConvoyCart';
import type { GuardGoodsInfo } from './records';

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { playerGuardSize: 0, monsterSize: 0, curHp: 0, insurancePer: 0 };

/** All carts that are on the road, the latest last. They leave it by themselves. */
export class ConvoyCarts {
  private readonly carts = new Map<string, ConvoyCart>();
  private readonly expiry = new Deadline();

  /** `gone` are the carts that were on the road, and no longer are. */
  constructor(private readonly onChange: (gone: readonly ConvoyCart[]) => void) {}

  get all(): ConvoyCart[] {
    return [...this.carts.values()];
  }

  find(id: Id | null | undefined): ConvoyCart | undefined {
    return this.carts.get(`${id}`);
  }

  /** Adds a cart, or updates it. The record of a cart that is over adds none. */
  put(info: GuardGoodsInfo): void {
    this.take(info);
    this.look();
  }

  /** Puts these carts in place of all others. */
  replace(infos: readonly GuardGoodsInfo[]): void {
    const ids = new Set(infos.map(({ id }) => `${id}`));
    const gone = this.all.filter(({ id }) => !ids.has(`${id}`));
    for (const { id } of gone) this.carts.delete(`${id}`);
    for (const info of infos) this.take(info);
    this.look(gone);
  }

  remove(id: Id): void {
    const cart = this.find(id);
    if (!cart) return;
    this.carts.delete(`${id}`);
    this.look([cart]);
  }

  clear(): void {
    this.carts.clear();
    this.look();
  }

  /** Called after a change of any cart: drops those that are over, and waits for the next arrival. */
  look(gone: readonly ConvoyCart[] = []): void {
    const over = this.all.filter((cart) => cart.isOver);
    for (const { id } of over) this.carts.delete(`${id}`);
    if (this.carts.size === 0) this.expiry.clear();
    else this.expiry.set(Math.min(...this.all.map(({ endTime }) => endTime)), () => this.look());
    this.onChange([...gone, ...over]);
  }

  private take(sent: GuardGoodsInfo): void {
    const info = { ...NOTHING_YET, ...sent };
    const cart = this.find(info.id);
    if (cart) cart.info = info;
    else if (!new ConvoyCart(info).isOver) this.carts.set(`${info.id}`, new ConvoyCart(info));
  }
}

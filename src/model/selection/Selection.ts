import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';

export interface Selectable {
  readonly id: Id;
  readonly quality: number;
  /** The one-key button leaves it out: only the player's own tap picks it. */
  readonly isSpared?: boolean;
}

/** What the player has picked from a list, one by one or all up to a quality. The ids stay in the order of picking. */
export class Selection {
  private readonly ids = new Set<string>();
  /** What the player has taken out again since the last press of the one-key button. */
  private readonly leftOut = new Set<string>();
  /** Up to which quality the one-key button has picked. Null if its next press picks again. */
  private oneKeyQuality: number | null = null;

  /** Whether the last press of the one-key button has added something. The next press removes it all. */
  get isOneKey(): boolean {
    return this.oneKeyQuality !== null;
  }

  has(id: Id): boolean {
    return this.ids.has(`${id}`);
  }

  /** The picked ones among these things. Ids of things that no longer exist are ignored. */
  among<Thing extends Selectable>(things: readonly Thing[]): Thing[] {
    const byId = new Map(things.map((thing) => [`${thing.id}`, thing]));
    return [...this.ids].flatMap((id) => byId.get(id) ?? []);
  }

  toggle(id: Id): void {
    const [from, to] = this.has(id) ? [this.ids, this.leftOut] : [this.leftOut, this.ids];
    from.delete(`${id}`);
    to.add(`${id}`);
    if (this.ids.size === 0) this.clear();
  }

  pressOneKey(things: readonly Selectable[], highestQuality: number): void {
    if (this.isOneKey) {
      this.clear();
      return;
    }
    this.leftOut.clear();
    const before = this.ids.size;
    for (const { id, quality, isSpared } of things) if (quality <= highestQuality && !isSpared) this.ids.add(`${id}`);
    if (this.ids.size > before) this.oneKeyQuality = highestQuality;
    else App.tips.toast('没有可选择的装备');
  }

  /** The player has chosen another quality after the one-key button. What they have taken out by hand stays out. */
  changeQuality(things: readonly Selectable[], highestQuality: number): void {
    if (this.oneKeyQuality === null) return;
    for (const { id, quality, isSpared } of things) {
      if (quality > highestQuality) this.ids.delete(`${id}`);
      else if (quality > this.oneKeyQuality && !isSpared && !this.leftOut.has(`${id}`)) this.ids.add(`${id}`);
    }
    this.oneKeyQuality = highestQuality;
    if (this.ids.size === 0) this.clear();
  }

  clear(): void {
    this.ids.clear();
    this.leftOut.clear();
    this.oneKeyQuality = null;
  }
}

import type { Asset } from '#engine/assets/Asset';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { App } from '../App';
import type { Loaded } from './LoadDedup';
import type { ResBase } from './ResBase';

/** Something that shows one asset at a time, and can wait for it. */
export interface LateViewer {
  /** Whether it still needs this asset, after a failed attempt to load it. */
  misses(name: string): boolean;
  /** Called when the asset has been loaded after all. */
  showLate(name: string): void;
}

/** A request for an asset that only a bad line has kept away. */
export interface Wish {
  /** The object that waits. It has at most one wish for each asset. */
  owner: object;
  name: string;
  type: AnyClass<Asset> | null;
  isWanted(): boolean;
  /** Gets null when the asset isn't needed any more, or doesn't exist. */
  done(asset: ResBase | null): void;
}

type Request = (name: string, type: AnyClass<Asset> | null, done: Loaded<ResBase>) => void;

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 4000;

/**
 * Loads again what a bad line has kept away, as long as it is needed. One file is tried at a time, at growing
 * intervals. When one has been loaded, the others follow together.
 */
export class LateAssets {
  private wishes: Wish[] = [];
  private isAsking = false;

  constructor(private readonly request: Request) {}

  add(wish: Wish): void {
    if (this.wishes.some(({ owner, name }) => owner === wish.owner && name === wish.name)) return;
    this.wishes.push(wish);
    if (!this.isAsking) void this.ask();
  }

  private async ask(): Promise<void> {
    this.isAsking = true;
    let pauseMs = FIRST_PAUSE_MS;
    for (let hasCome = false; this.wishes.length > 0; ) {
      if (!hasCome) await new Promise<void>((resolve) => App.timer.once(pauseMs, {}, resolve));
      this.dropUnwanted();
      const next: Wish[] = this.wishes.splice(0, hasCome ? this.wishes.length : 1);
      hasCome = (await Promise.all(next.map((wish) => this.fulfil(wish)))).includes(true);
      pauseMs = hasCome ? FIRST_PAUSE_MS : Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
    }
    this.isAsking = false;
  }

  private dropUnwanted(): void {
    const unwanted = this.wishes.filter((wish) => !wish.isWanted());
    this.wishes = this.wishes.filter((wish) => !unwanted.includes(wish));
    for (const wish of unwanted) wish.done(null);
  }

  /** Tries to load the asset. If the line fails again, the wish goes to the end of the list. */
  private fulfil(wish: Wish): Promise<boolean> {
    return new Promise((resolve) => {
      this.request(wish.name, wish.type, (asset, isLate) => {
        resolve(asset !== null);
        if (isLate) this.add(wish);
        else wish.done(wish.isWanted() ? asset : null);
      });
    });
  }
}

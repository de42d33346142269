import type { Asset } from '#engine/assets/Asset';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { App } from '../App';
import type { Loader } from './Loader';

/** Shows one asset at a time, and can begin without it. */
export interface LateViewer {
  /** Whether it still wants this asset and has been told that it can't be had. */
  misses(name: string): boolean;
  /** The asset has come after all. */
  showLate(name: string): void;
}

interface Wish {
  viewer: LateViewer;
  name: string;
  type?: AnyClass<Asset>;
}

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 8000;

/**
 * Asks again for what a bad line has kept from somebody, as long as it is missed. One file at a time, after pauses that
 * grow, until one comes: then the others follow together.
 */
export class LateAssets {
  private wishes: Wish[] = [];
  private isAsking = false;

  constructor(private readonly loader: Loader) {}

  add(wish: Wish): void {
    if (this.wishes.some(({ viewer, name }) => viewer === wish.viewer && name === wish.name)) return;
    this.wishes.push(wish);
    if (!this.isAsking) void this.ask();
  }

  private async ask(): Promise<void> {
    this.isAsking = true;
    let pauseMs = FIRST_PAUSE_MS;
    for (let hasCome = false; this.wishes.length > 0; ) {
      if (!hasCome) await new Promise<void>((resolve) => App.timer.once(pauseMs, {}, resolve));
      this.wishes = this.wishes.filter(({ viewer, name }) => viewer.misses(name));
      const next: Wish[] = this.wishes.splice(0, hasCome ? this.wishes.length : 1);
      hasCome = (await Promise.all(next.map((wish) => this.fulfil(wish)))).includes(true);
      pauseMs = hasCome ? FIRST_PAUSE_MS : Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
    }
    this.isAsking = false;
  }

  /** What the line keeps away once more is entered anew, behind the others. */
  private async fulfil({ viewer, name, type }: Wish): Promise<boolean> {
    const asset = await this.loader.loadOne(name, type, viewer);
    if (asset && viewer.misses(name)) viewer.showLate(name);
    return asset !== null;
  }
}

import type { DrawSource } from '../draws';
import type { LotteryPool } from './LotteryPool';
import { PoolMgr } from './PoolMgr';

/** Base of the managers of martial arts, which have a pool for each of their keys. */
export abstract class ArtsPoolMgr<Key> extends PoolMgr {
  abstract pool(key: Key): LotteryPool;

  /** The guarantee in words, with markup. */
  abstract desc(key: Key): string;

  /** Tells the player when the pool has ended. */
  abstract mayDraw(key: Key): boolean;

  sourceOf(key: Key): DrawSource {
    return { pool: this.pool(key), mayDraw: () => this.mayDraw(key) };
  }

  protected pityText(key: Key): string {
    return `<outline color=#000 width=2>再研读${this.pool(key).reDrawLotteryNum}次,</outline>`;
  }
}

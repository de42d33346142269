import type { CardRecord } from '#features/martialArts/records';
import { SingletonM } from '#framework/decorators';

/** The great arts that are still to be celebrated, and the callbacks that run after the last of them. */
@SingletonM
export class GreatArtsQueue {
  declare static readonly ins: GreatArtsQueue;

  /** The scene that celebrates them is open, or on its way. */
  isShowing = false;
  private readonly arts: CardRecord[] = [];
  private readonly callbacks: (() => void)[] = [];

  get isEmpty(): boolean {
    return this.arts.length === 0;
  }

  add(art: CardRecord): void {
    this.arts.push(art);
  }

  /** Runs when no art is left, at the earliest with the next `settle`. */
  whenDone(callback: () => void): void {
    this.callbacks.push(callback);
  }

  /** Runs the callbacks once the last art has been shown. A callback may bring further arts. */
  settle(): void {
    while (this.isEmpty) {
      const callback = this.callbacks.shift();
      if (!callback) return;
      callback();
    }
  }

  next(): CardRecord | undefined {
    this.settle();
    return this.arts.shift();
  }

  /** What was still to be shown is dropped. */
  close(): void {
    this.isShowing = false;
    this.arts.length = 0;
    this.settle();
  }
}

import { shuffled } from '#framework/core/numbers';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { keyOf } from './autoSelect';

/** What is kept of a pack: places of its rewards, in the order in which they were chosen. */
export class PackChoice {
  readonly chosen: number[] = [];

  constructor(
    readonly pack: readonly RewardRecord[],
    readonly capacity: number,
  ) {}

  /** Whether no further reward can be chosen: the choice is full, or all rewards are in it. */
  get isFull(): boolean {
    return this.chosen.length >= Math.min(this.pack.length, this.capacity);
  }

  /** False: there is no room for it. */
  toggle(index: number): boolean {
    const place = this.chosen.indexOf(index);
    if (place >= 0) this.chosen.splice(place, 1);
    else if (this.chosen.length >= this.capacity) return false;
    else this.chosen.push(index);
    return true;
  }

  /** First what is wanted, in the order of the pack, then anything. */
  fill(wanted: ReadonlySet<string> = new Set()): void {
    const left = [...this.pack.keys()].filter((index) => !this.chosen.includes(index));
    const isWanted = (index: number) => wanted.has(keyOf(this.pack[index] as RewardRecord));
    const order = [...left.filter(isWanted), ...shuffled(left.filter((index) => !isWanted(index)))];
    this.chosen.push(...order.slice(0, this.capacity - this.chosen.length));
  }
}

import { hostSources } from '#framework/core/hostSources';

const MULTIPLIER = 1664525;
const INCREMENT = 1013904223;
const STATES = 65536;

/**
 * Source of all random numbers of a battle. The server draws the same ones, so the arithmetic uses plain doubles, which
 * also round a large seed in the first step.
 */
export class SeededRandom {
  state = 1;

  /** Without a seed, one is taken from the host's clock. */
  constructor(seed?: number | null) {
    this.reset(seed);
  }

  reset(seed?: number | null): this {
    this.state = seed ?? hostSources.now();
    if (!Number.isFinite(this.state) || this.state === 0) this.state = 1;
    return this;
  }

  /** Returns a number from 0 up to but not including 1. */
  next(): number {
    return this.step() / STATES;
  }

  /** Returns a whole number, both ends included. If they are equal, nothing is drawn. */
  nextInt(low: number, high: number): number {
    return low === high ? low : low + Math.floor(this.next() * (high - low + 1));
  }

  /** Returns a number from 0 to 1, both included. */
  nextFloat(): number {
    return this.step() / (STATES - 1);
  }

  nextBoolean(): boolean {
    return this.next() < 0.5;
  }

  nextGaussian(mean = 0, deviation = 1): number {
    for (;;) {
      const u = 2 * this.next() - 1;
      const v = 2 * this.next() - 1;
      const s = u * u + v * v;
      if (s < 1 && u !== 0 && v !== 0) return mean + deviation * u * Math.sqrt((-2 * Math.log(s)) / s);
    }
  }

  /** Picks an ordered sample with the host's random numbers. Must not be used in a battle, which is repeatable. */
  static randomArray<T>(list: readonly T[], count: number): T[] {
    if (list.length <= count) return list.slice();
    const base = Math.floor(list.length / count);
    const rest = list.length % count;
    const picked: T[] = [];
    let start = 0;
    for (let k = 0; k < count; k++) {
      const end = base * (k + 1) + rest;
      const at = start + Math.floor(hostSources.random() * (end - start));
      picked.push(list[at] as T);
      start = at + 1;
    }
    return picked;
  }

  private step(): number {
    this.state = (MULTIPLIER * this.state + INCREMENT) % STATES;
    return this.state;
  }
}

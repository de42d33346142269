import { hostSources } from './hostSources';

export function clamp(value: number, least: number, most: number): number {
  return Math.min(most, Math.max(least, value));
}

/** Without the noise of binary numbers: 900 * 1.15 is 1035, and not a little less, which would be rounded down. */
export function withoutNoise(value: number): number {
  return Number(value.toPrecision(12));
}

/** A whole number by chance; both ends can come. */
export function randomInt(least: number, most: number): number {
  return least + Math.floor(hostSources.random() * (most - least + 1));
}

/** One entry of a list by chance; undefined where there is none. */
export function oneOf<Entry>(list: readonly Entry[] = []): Entry | undefined {
  return list[Math.floor(hostSources.random() * list.length)];
}

/** The entries in an order by chance. */
export function shuffled<Entry>(list: readonly Entry[]): Entry[] {
  const left = [...list];
  return list.flatMap(() => left.splice(Math.floor(hostSources.random() * left.length), 1));
}

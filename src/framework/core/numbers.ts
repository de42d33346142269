import { hostSources } from './hostSources';

export function clamp(value: number, least: number, most: number): number {
  return Math.min(most, Math.max(least, value));
}

/** Removes rounding errors of binary numbers: 900 * 1.15 would be slightly less than 1035, and be rounded down. */
export function withoutNoise(value: number): number {
  return Number(value.toPrecision(12));
}

/** A random whole number. Both limits are possible results. */
export function randomInt(least: number, most: number): number {
  return least + Math.floor(hostSources.random() * (most - least + 1));
}

/** A random entry of a list. Undefined if the list is empty. */
export function oneOf<Entry>(list: readonly Entry[] = []): Entry | undefined {
  return list[Math.floor(hostSources.random() * list.length)];
}

export function shuffled<Entry>(list: readonly Entry[]): Entry[] {
  const left = [...list];
  return list.flatMap(() => left.splice(Math.floor(hostSources.random() * left.length), 1));
}

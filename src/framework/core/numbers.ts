import { hostSources } from './hostSources';

export function clamp(value: number, least: number, most: number): number {
  return Math.min(most, Math.max(least, value));
}

/** A whole number by chance; both ends can come. */
export function randomInt(least: number, most: number): number {
  return least + Math.floor(hostSources.random() * (most - least + 1));
}

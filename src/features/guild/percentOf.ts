import { withoutNoise } from '#framework/core/numbers';

/** A fraction in percent, without the noise of binary numbers: 0.07 is 7 and not 7.000000000000001. */
export function percentOf(fraction: number): number {
  return withoutNoise(100 * fraction);
}

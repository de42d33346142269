import { expect, test } from 'vitest';
import { PitySystem } from './PitySystem';
import { SeededRandom } from './SeededRandom';
import { WeightExtractor } from './WeightExtractor';

const take = <T>(count: number, next: () => T): T[] => Array.from({ length: count }, next);

/** A generator that returns the given values. */
const fixed = (...values: number[]): SeededRandom =>
  Object.assign(new SeededRandom(1), { next: () => values.shift() ?? Number.NaN });

test.each([
  [1, [22892, 34267, 382, 15045]],
  [0, [22892, 34267]],
  // This seed is too large for exact arithmetic, so the first step is rounded as on the server.
  [1700000000000, [15360, 65375, 50482, 58089]],
])('seed %i gives the known states', (seed, states) => {
  const random = new SeededRandom(seed);
  expect(take(states.length, () => random.next() * 65536)).toEqual(states);
});

test('whole numbers include both ends, and equal ends draw nothing', () => {
  const random = new SeededRandom(1);
  expect(take(8, () => random.nextInt(0, 99))).toEqual([34, 52, 0, 22, 42, 75, 86, 37]);
  const { state } = random;
  expect(random.nextInt(5, 5)).toBe(5);
  expect(random.state).toBe(state);
});

test('chances are adjusted towards the expected rate', () => {
  const chanceAfter = (isHit: boolean): number => {
    const pity = new PitySystem();
    pity.hit('k', 0.3, fixed(isHit ? 0.5 : 0.6));
    const { expectedHit = 0, hitCount = 0 } = pity.getStats('k') ?? {};
    return pity.getAdjustedChance(expectedHit + 0.3 - hitCount, 0.3);
  };
  expect(new PitySystem().getAdjustedChance(0.3, 0.3)).toBeCloseTo(0.5711, 4);
  expect([chanceAfter(true), chanceAfter(false)]).toEqual([expect.closeTo(0.1658, 4), expect.closeTo(0.6834, 4)]);
  const certain = new SeededRandom(1);
  expect([new PitySystem().hit('k', 1, certain), new PitySystem().hit('k', 0, certain)]).toEqual([true, false]);
  expect(certain.state).toBe(34267);
});

test('picks follow the weights, and nothing is drawn if there is nothing to pick', () => {
  const weighed = WeightExtractor.buildFromArrays(['a', 'b', 'c'], [3, 6, 9]);
  expect(weighed.totalWeight).toBe(6);
  expect(take(3, () => weighed.extractOne(fixed(0.5)))).toEqual(['c', 'c', 'c']);
  expect([weighed.extractOne(fixed(0.1)), weighed.extractOne(fixed(0.4))]).toEqual(['a', 'b']);
  expect(weighed.extractOne(fixed(0.9), (content) => content === 'c')).toBe('b');

  const untouched = new SeededRandom(1);
  expect(WeightExtractor.buildFromArrays(['a', 'b'], [0.5, 0.25]).extractOne(untouched)).toBeNull();
  expect(WeightExtractor.buildFromArrays(['a', 'b'], [0, 4]).extractOne(untouched, () => true)).toBeNull();
  expect(untouched.state).toBe(1);
  expect(weighed.extract(5).sort()).toEqual(['a', 'b', 'c']);
  expect(weighed.forceExtract(7)).toHaveLength(7);
});

import { expect, test } from 'vitest';
import { groupOfDay } from './groupOfDay';

test.each([
  [1, 1],
  [7, 1],
  [9, 8],
  [20, 15],
  [0, 15],
])('on day %i the rewards from day %i on hold', (openDay, day) => {
  expect(groupOfDay([{ day: 1 }, { day: 1 }, { day: 8 }, { day: 15 }], openDay)).toBe(day);
});

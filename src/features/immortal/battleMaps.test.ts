import { expect, test } from 'vitest';
import { withImmortalIn } from './battleMaps';

test.each([
  ['replaces', 1, 9, { 1: 9, 2: 8 }],
  ['swaps', 1, 8, { 1: 8, 2: 7 }],
  ['moves into a free slot', 3, 7, { 2: 8, 3: 7 }],
  ['stays', 1, 7, { 1: 7, 2: 8 }],
])('a chosen immortal %s', (_what, slotId, immortalId, expected) => {
  expect(withImmortalIn({ 1: 7, 2: 8 }, slotId, immortalId)).toEqual(expected);
});

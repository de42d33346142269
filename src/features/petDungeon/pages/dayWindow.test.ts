import { expect, test } from 'vitest';
import { daysTurned, dayWindow } from './dayWindow';

test.each([
  [4, 4, '1 2 3 4', 0],
  [7, 3, '1 2 3 … 7', 0],
  [7, 4, '4 5 6 … 7', 3],
  [7, 7, '4 5 6 7', 0],
  [8, 6, '4 5 6 … 8', 0],
  [8, 7, '5 6 7 8', 1],
])('of %i days, on day %i these are shown: %s', (count, day, shown, turned) => {
  const { start, size, isLastApart } = dayWindow(count, day - 1);
  const days = Array.from({ length: size }, (_, index) => start + index + 1);
  expect([days.join(' ') + (isLastApart ? ` … ${count}` : ''), daysTurned(count, day - 1)]).toEqual([shown, turned]);
});

import { expect, test } from 'vitest';
import { type BracketMatch, inDrawnOrder } from './bracket';

const match = (winner: number, loser: number): BracketMatch => ({
  sides: [winner, loser].map((id) => ({ player: { id, name: `${id}`, icon: 1, iconOutLine: 1 } })) as never,
  isOver: true,
  isAttackerWin: true,
});

test('matches whose winners have met stand n/2 apart, in whatever order the server lists them', () => {
  const [a, b, c, d] = [match(1, 2), match(3, 4), match(5, 6), match(7, 8)];
  const final = [match(1, 5)];
  expect(inDrawnOrder([[a, b, c, d], [match(1, 3), match(5, 7)], final])[0]).toEqual([a, c, b, d]);
  const halves = [[a, b, c, d], [match(1, 5), match(3, 7)], [match(1, 3)]];
  expect(inDrawnOrder(halves)).toEqual(halves);
  // One player hasn't come, and nobody knows the next round yet.
  const early = [[a, undefined, c, d], [], []];
  expect(inDrawnOrder(early)).toEqual(early);
});

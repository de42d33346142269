import { expect, test } from 'vitest';
import { feederOf } from '#features/tournament/bracket';
import { Knockout } from './knockout';

const players = Array.from({ length: 60 }, (_, place) => ({ id: `${place}`, fight: 1000 - 10 * place }));
const winner = ({ attacker, defender, isAttackerWin }: ReturnType<typeof knockout.matches>[number]) =>
  isAttackerWin ? attacker : defender;
const knockout = new Knockout(players, 64, 7, { 50: 4 });

test('winners meet as the bracket draws it, byes go on, and a chosen player comes as far as he is to', () => {
  for (const [round, group] of [
    [1, 3],
    [2, 8],
    [4, 1],
  ] as const) {
    const before = knockout.matches(round - 1, group);
    for (const [index, { attacker, defender }] of knockout.matches(round, group).entries()) {
      const feeders = [0, 1].map((side) => before[feederOf(before.length, index, side)]);
      expect(feeders.map((match) => match && winner(match))).toEqual([attacker, defender]);
    }
  }
  const byes = [1, 2, 3, 4, 5, 6, 7, 8].flatMap((group) => knockout.matches(0, group).filter((each) => !each.defender));
  expect(byes.map((match) => match.isAttackerWin)).toEqual([true, true, true, true]);
  const final = knockout.rankingAfter(6);
  expect(final.slice(2, 4)).toContain(players[50]);
  expect(final[0]).toBe(knockout.matches(5, 1).map(winner)[0]);
  expect(knockout.rankingAfter(0)).toEqual(players);
});

test.each([
  [1, 0.5],
  [1.1, 0.64],
  [1.5, 0.92],
  [0.5, 0.02],
])('a player %d times as strong as the others wins %d of all first fights', (times, share) => {
  const seeds = Array.from({ length: 2000 }, (_, seed) => seed);
  const field = Array.from({ length: 8 }, (_, place) => ({ id: `${place}`, fight: place ? 1000 : 1000 * times }));
  const won = seeds.filter((seed) => new Knockout(field, 8, seed).lastRoundOf('0') !== 0).length;
  expect(won / seeds.length).toBeCloseTo(share, 1);
});

import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { RichManCostSettingLO } from '#tables/diceBoard/RichManCostSettingLO';
import { useTables } from '#test/useTables';
import { movesOf } from './board/movesOf';
import { calculateThrowCost } from './calculateThrowCost';
import type { Landing } from './records';

test('each die is walked, and after it whatever the cells add that it comes to', () => {
  const forward = (cells: number): Landing => ({ type: 'FORWARD', content: `${cells}` });
  const moves = movesOf({ randoms: [3, 6, 1], contents: [null, forward(2), forward(4), { type: 'DICE' }, null] });
  expect(moves.map(({ cells, isExtra }) => (isExtra ? -cells : cells))).toEqual([3, 6, -2, -4, 1]);
  expect(movesOf({ randoms: [5] })).toEqual([{ cells: 5, isExtra: false }]);
});

test('further throws go on in the tiers of those that were bought, and the last tier has no end', () => {
  const tier = (id: number, num: number, amount: number) => ({
    id,
    pool: 'dice',
    num,
    costItem: JSON.stringify({ type: 'CURRENCY', code: 1, amount }),
  });
  useTables(rows(RichManCostSettingLO, [tier(1, 10, 5), tier(2, 20, 7), tier(3, 30, 9)]));
  const amounts = (count: number, before: number) =>
    calculateThrowCost('dice', count, before).map(({ amount }) => amount);
  expect([amounts(3, 9), amounts(2, 40), amounts(0, 0)]).toEqual([[19], [18], []]);
});

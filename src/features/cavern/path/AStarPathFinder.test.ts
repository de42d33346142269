import { expect, test } from 'vitest';
import { AStarPathFinder } from './AStarPathFinder';
import type { Cell } from './Cell';

/** "#" is a wall. */
function finderOf(...rows: string[]): AStarPathFinder {
  const finder = new AStarPathFinder();
  const walkTypes = rows.map((row) => [...row].map((sign) => (sign === '#' ? 1 : 0)));
  finder.initAstar(rows[0]?.length ?? 0, rows.length, walkTypes);
  return finder;
}
const told = (path: readonly Cell[] | null) => path?.map(({ x, y }) => `${x}${y}`).join(' ') ?? null;
const empty = (columns: number, rows: number) => Array.from({ length: rows }, () => '.'.repeat(columns));

const COMB = ['..#...', '..#...', '..#...', '..#...', '..#...', '......'];

test.each<[string, string[], string, string | null]>([
  ['one corner, first to the side', empty(3, 2), '00 21', '10 20 21'],
  ['the other corner', ['.#.', '...'], '00 21', '01 11 21'],
  ['a straight way', empty(5, 5), '00 30', '10 20 30'],
  ['around a wall', ['.#...', '.....', '.....', '.....', '.....'], '00 30', '01 11 21 20 30'],
  ['both corners are closed', ['..#.', '....', '#...', '....'], '00 22', '01 11 12 22'],
  ['the own cell', empty(2, 2), '11 11', '11'],
  ['a wall is no aim', ['..', '.#'], '00 11', null],
  ['nor is what lies outside', empty(2, 2), '00 20', null],
  ['nobody starts outside', empty(2, 2), '50 11', null],
  ['enclosed', ['...', '.#.', '#.#', '.#.'], '00 12', null],
  ['far round', COMB, '00 51', '01 11 12 13 14 15 25 35 34 44 54 53 52 51'],
])('%s', (_name, rows, [sx, sy, , ex, ey], path) => {
  const cell = (x = '', y = '') => ({ x: Number(x), y: Number(y) });
  expect(told(finderOf(...rows).findGridPath(cell(sx, sy), cell(ex, ey)))).toBe(path);
});

test('a smooth way has only the turns that walls ask for', () => {
  expect(told(finderOf(...COMB).findGridPath({ x: 0, y: 0 }, { x: 5, y: 1 }, true))).toBe('15 35 51');
});

test('a new wall counts after the links are made anew', () => {
  const finder = finderOf(...empty(3, 1));
  finder.setWalkType(1, 0, 1);
  finder.resetLinks();
  expect(finder.findGridPath({ x: 0, y: 0 }, { x: 2, y: 0 })).toBeNull();
});

test('one finder serves search after search, wherever the last one has led', () => {
  const finder = finderOf(...COMB);
  const start = { x: 1, y: 2 };
  finder.findGridPath({ x: 0, y: 0 }, { x: 5, y: 1 });
  expect(told(finder.findGridPath(start, { x: 1, y: 5 }))).toBe('13 14 15');
});

import { expect, test } from 'vitest';
import { BattleMath } from './BattleMath';

test.each([
  [9999.7, '9999'],
  [10_000, '1w'],
  [12_000, '1.20w'],
  [82_060, '8.20w'],
  [99_999, '9.99w'],
  [123_456, '12.3w'],
  [1_234_567, '123w'],
  [99_999_999, '9999w'],
  [123_456_789, '1.23e'],
  [1_200_000_000, '12e'],
])('%f is shown as %s', (value, text) => {
  expect(BattleMath.popnumber(value)).toBe(text);
});

test('the middle of a group includes a fighter at 0, but not the dead', () => {
  const at = (x: number, isDie = false) => ({ x, y: 0, isDie, hitPos: () => ({ x, y: 75 }) });
  expect(BattleMath.getMidPoint([at(0), at(100), at(300), at(900, true)])).toEqual({ x: 150, y: 75 });
  expect(BattleMath.getMidPoint([at(40)])).toEqual({ x: 40, y: 0 });
  expect(BattleMath.getMidPoint([at(0, true), at(9, true)])).toBeNull();
});

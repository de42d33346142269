import { beforeEach, expect, test } from 'vitest';
import { useSampleTables } from '#test/useTables';
import { isPromotion, mostStars, stageChangeText, stageOf } from './stages';

beforeEach(useSampleTables);

test.each([
  ['a star more', 401, 402, false],
  ['the next tier', 404, 501, true],
  ['a lower tier', 501, 404, false],
  ['the first stage of all', null, 101, true],
  ['no known stage', 101, 0, false],
])('%s: %s to %s is a promotion: %s', (_what, from, to, isUp) => {
  expect(isPromotion(from, to)).toBe(isUp);
});

test('a tier shows all of its stars, the last stage none', () => {
  expect([101, 302, 505, 601].map((id) => mostStars(stageOf(id)))).toEqual([3, 4, 5, 0]);
});

test('a fall is told before a new season, and an unknown stage not at all', () => {
  expect(stageChangeText({ gloryDrown: 301, lastStage: 401 }, 301)).toMatch(/^您离开的期间.*豪侠一重/);
  expect(stageChangeText({ lastStage: 401 }, null)).toMatch(/^新赛季开启.*宗师一重.*无段位$/);
  expect(stageChangeText({ gloryDrown: 999 }, 301)).toBe('');
});

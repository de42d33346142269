import { beforeEach, expect, test } from 'vitest';
import { useSampleTables } from '#test/useTables';
import { AbattoirModule } from './AbattoirModule';
import { ladderOf } from './places';
import type { AbattoirInfo } from './records';
import { placesOf } from './stages';

beforeEach(useSampleTables);

const infoOf = (historyRank: number): AbattoirInfo => ({ historyRank, dailyRefreshTimes: 0, startTime: 0, endTime: 0 });

test.each([
  ['nothing before the first place', 0, [], 51],
  ['all bands from the own one down', 8, [11, 21, 31, 51, 9999], 3],
  ['a band at its very end', 10, [11, 21, 31, 51, 9999], 3],
  ['a place of the podium by itself', 3, [3, 11, 21, 31, 51, 9999], 2],
  ['everything by the first', 1, [1, 2, 3, 11, 21, 31, 51, 9999], undefined],
])('the best place of a season reaches %s', (_what, best, reached, next) => {
  AbattoirModule.ins.getModuleInfo(infoOf(best));
  expect([AbattoirModule.ins.stages.dueIds, AbattoirModule.ins.targetRank]).toEqual([reached, next]);
});

test.each([
  [[2], '2'],
  [[4, 10], '4-10'],
  [[11, 0], '11+'],
])('the places %j read %s', (range, text) => {
  expect(placesOf({ id: 1, range } as never)).toBe(text);
});

const ladder = (own: number, ...ranks: number[]) =>
  ladderOf(
    ranks.map((rank) => ({ rank, id: `${rank}` })),
    { rank: own, id: 'me', playerInfo: undefined },
  ).map(({ rank, side }) => `${rank} ${side}`);

test('the player stands between those who can be challenged and those who can be swept', () => {
  expect(ladder(120, 125, 100, 118)).toEqual(['100 above', '118 above', '120 own', '125 below']);
  expect(ladder(0, 100, 125)).toEqual(['100 above', '125 above']);
  expect(ladder(130, 100, 125)).toEqual(['100 above', '125 above']);
});

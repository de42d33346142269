import { beforeEach, expect, test } from 'vitest';
import { TeamDungeonConfigLO } from '#tables/bounty/TeamDungeonConfigLO';
import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';
import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import { rows, values } from '#tables/core/TableWriter';
import { useTables } from '#test/useTables';
import { countWin, isExhausted, lockOfOrder, nextAfter, type Order, renew } from './bountyRules';

const hunter = (level: number, ...teamDungeonPasses: number[]) => ({
  level,
  record: { battleTimes: 1, helpTimes: 0, teamDungeonPasses },
});

beforeEach(() =>
  useTables(
    rows(TeamDungeonConfigLO, [
      { id: 1, name: '灵狐', unlockLevel: 10 },
      { id: 2, name: '寨主', unlockLevel: 20 },
      { id: 3, name: '剑狂', unlockLevel: 30 },
    ]),
    rows(TeamDungeonDifficultyConfigLO, [
      { id: 11, dungeonId: 1, difflculty: 11, name: '寻常' },
      { id: 12, dungeonId: 1, difflculty: 12, name: '凶悍', lastPassId: 11 },
      { id: 21, dungeonId: 2, difflculty: 21, name: '寻常', lastPassId: 12 },
      { id: 31, dungeonId: 3, difflculty: 31, name: '寻常', lastPassId: 21 },
    ]),
    values(TeamDungeonValueConfigLO, { BATTLE_TIMES_DAILY: 2, BATTLE_TIMES_LIMIT: 5, HELP_TIMES: 3 }),
  ),
);

test.each([
  [1, hunter(9), '玩家10级解锁'],
  [1, hunter(10), undefined],
  [2, hunter(20, 11), '通关灵狐【凶悍】解锁'],
  [2, hunter(20, 12), undefined],
])('the lock of bounty %i for %j is %s', (id, who, lock) => {
  expect(lockOfOrder(TeamDungeonConfigLO.get(id) as Order, who)).toBe(lock);
});

test.each([
  [11, hunter(30, 11), 12],
  [12, hunter(30, 11, 12), 21],
  [12, hunter(19, 11, 12), undefined],
  [31, hunter(30, 31), undefined],
])('after %i %j goes for %s', (id, who, next) => {
  const difficulty = TeamDungeonDifficultyConfigLO.getAll().find((row) => row.id === id);
  expect(difficulty && nextAfter(difficulty, who)?.id).toBe(next);
});

test('a victory takes an attempt, then a help; mornings add attempts, Mondays begin anew', () => {
  const record = { battleTimes: 1, helpTimes: 1 };
  countWin(record, 11);
  countWin(record, 11);
  expect(record).toEqual({ battleTimes: 0, helpTimes: 2, teamDungeonPasses: [11] });
  expect(isExhausted(record)).toBe(false);
  for (let day = 0; day < 3; day++) renew(record, false);
  expect([record.battleTimes, record.helpTimes]).toEqual([5, 2]);
  renew(record, true);
  expect([record.battleTimes, record.helpTimes]).toEqual([2, 0]);
});

import { expect, test, vi } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rows } from '#tables/core/TableWriter';
import { RuneDungeonCrossBaseConfigLO } from '#tables/runeBoss/RuneDungeonCrossBaseConfigLO';
import { useTables } from '#test/useTables';
import { groupOfDay } from './groupOfDay';
import { RuneBossModule } from './RuneBossModule';

test.each([
  [1, 1],
  [7, 1],
  [9, 8],
  [20, 15],
  [0, 15],
])('on day %i the rewards from day %i on hold', (openDay, day) => {
  expect(groupOfDay([{ day: 1 }, { day: 1 }, { day: 8 }, { day: 15 }], openDay)).toBe(day);
});

test.each([
  ['Sunday', 4, '7'],
  ['Monday', 5, '1'],
])('on a %s comes the boss of that day', (_, date, id) => {
  const bosses = [1, 2, 3, 4, 5, 6, 7].map((day) => ({ id: `${day}`, weekdays: [day] }));
  useTables(rows(RuneDungeonCrossBaseConfigLO, bosses));
  vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(new Date(2026, 0, date).getTime());
  const { ins } = RuneBossModule;
  expect(ins.bossList.filter((boss) => ins.isCanBattle(boss)).map((boss) => boss.id)).toEqual([id]);
  vi.restoreAllMocks();
});

import { beforeEach, expect, test } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { useSampleTables } from '#test/useTables';
import { FightingPlatformPhase as Phase } from './FightingPlatformPhase';
import { PlatformTimetable, spanText } from './PlatformTimetable';
import { tierOf } from './tierOf';

/** A Monday. */
const START = new Date(2026, 2, 2, 5).getTime();

beforeEach(useSampleTables);

test.each([
  // Phase, seconds since it began, then the part of the season, the round with its step, the race's countdown, and
  // whether a guess is shown.
  [Phase.PREPARE, 0, '休赛期', 'BATTLE_32', 'READY', '六十四强赛开始倒计时：', false],
  [Phase.FIRST_GUESS, 0, '小组赛', 'BATTLE_32', 'READY', '六十四强赛开始倒计时：', true],
  [Phase.BATTLE_32, 0, '小组赛', 'BATTLE_32', 'READY', '对战开始倒计时：', true],
  [Phase.BATTLE_32, 240, '小组赛', 'BATTLE_32', 'LOCKED', '对战开始倒计时：', true],
  [Phase.BATTLE_16, 300, '小组赛', 'BATTLE_16', 'FIGHT', '对战结束倒计时：', true],
  [Phase.BATTLE_16, 480, '小组赛', 'BATTLE_16', 'OVER', '十六强赛开始倒计时：', true],
  [Phase.BATTLE_8, 479, '小组赛', 'BATTLE_8', 'FIGHT', '对战结束倒计时：', true],
  [Phase.BATTLE_8, 480, '总决赛', 'BATTLE_8', 'OVER', '冠军竞猜开始倒计时：', false],
  [Phase.SECOND_GUESS, 0, '总决赛', 'BATTLE_4', 'READY', '八强赛开始倒计时：', true],
  [Phase.STOP, 0, '总决赛', 'BATTLE_1', 'OVER', '结算开始倒计时：', true],
])('%s after %i seconds', (phase, seconds, part, round, step, caption, showsGuess) => {
  const timetable = new PlatformTimetable();
  timetable.season = { seasonStartDate: START, seasonEndDate: START + 7 * 86_400_000 };
  TimerMgr.initTime(timetable.dateOf(phase) + seconds * 1000);
  expect(timetable.phase).toBe(phase);
  expect([timetable.part.name, timetable.round.name, timetable.step]).toEqual([part, round, step]);
  expect([timetable.raceCountdown.caption, timetable.showsGuess]).toEqual([caption, showsGuess]);
});

test('the second weekday stands only where it is another one', () => {
  const at = (day: number, hour: number, minute: number) => new Date(2026, 2, day, hour, minute).getTime();
  expect(spanText(at(4, 12, 0), at(4, 12, 30))).toBe('周三12:00-12:30');
  expect(spanText(at(2, 5, 0), at(7, 0, 5))).toBe('周一05:00-周六00:05');
});

test.each([
  [0, undefined],
  [1, '冠军'],
  [8, '八强'],
  [9, '十六强'],
  [64, '六十四强'],
])('place %i is %s', (rank, name) => {
  expect(tierOf(rank)?.name).toBe(name);
});

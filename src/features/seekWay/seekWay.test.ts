import { beforeEach, expect, test } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { useSampleTables } from '#test/useTables';
import { BetBook } from './kingBattle/BetBook';
import { KingBattlePhase as Phase } from './kingBattle/KingBattlePhase';
import { KingBattleTimetable } from './kingBattle/KingBattleTimetable';
import type { KingMatch, KingMatches } from './kingBattle/records';
import { seasonSpan } from './seasonSpan';

const START = new Date(2026, 2, 4, 10).getTime();

beforeEach(useSampleTables);

test('a season that ends at midnight ends the evening before; years stand only where they differ', () => {
  const at = (...parts: [number, number, number, number?]) => new Date(...parts).getTime();
  expect(seasonSpan(at(2026, 2, 4, 10), at(2026, 2, 11))).toBe('3/4 10:00:00~3/10 23:59:59');
  expect(seasonSpan(at(2024, 11, 28, 20), at(2025, 0, 1))).toBe('12/28 20:00:00~12/31 23:59:59');
  expect(seasonSpan(at(2024, 11, 28, 20), at(2025, 0, 1, 8))).toBe('2024/12/28 20:00:00~2025/1/1 08:00:00');
});

test.each([
  // Phase, seconds since it began, then the phase that runs, its step, and why there are no bets.
  [Phase.PREPARE, 0, 'PREPARE', 'NONE', '仅小组赛和决赛阶段有竞猜哦', '开启倒计时'],
  [Phase.PREPARE_END, 0, 'PREPARE_END', 'NONE', '', '开启倒计时'],
  [Phase.SEA_ELECTION, 0, 'SEA_ELECTION', 'FIGHT', '', '比赛中'],
  [Phase.KING_BATTLE_256, 0, 'KING_BATTLE_256', 'READY', '', '准备阶段'],
  [Phase.KING_BATTLE_256, 360, 'KING_BATTLE_256', 'FIGHT', '本轮竞猜已结束，请耐心等待下一轮', '比赛中'],
  [Phase.KING_BATTLE_128, 59, 'KING_BATTLE_128', 'READY', '本轮竞猜未开启，请耐心等待', '准备阶段'],
  [Phase.KING_BATTLE_128, 60, 'KING_BATTLE_128', 'GUESS', '', '竞猜阶段'],
  [Phase.KING_BATTLE_5, 360, 'KING_BATTLE_5', 'FIGHT', '本次活动竞猜已结束', '比赛结束'],
  [Phase.CLEAR, 0, 'STOP', 'NONE', '本次活动已结束, 无可用竞猜', '距庆典结束'],
])('%s after %i seconds', (phase, seconds, now, step, reason, caption) => {
  const timetable = new KingBattleTimetable();
  timetable.start = START;
  TimerMgr.initTime(timetable.dateOf(phase) + seconds * 1000);
  expect(timetable.phase?.name).toBe(now);
  expect([timetable.step, timetable.betting.reason, timetable.countdown.caption]).toEqual([step, reason, caption]);
});

test('the search for a match to bet on asks once for each group, and not at all while bets are closed', async () => {
  const asked: number[] = [];
  let isOpen = false;
  const player = { id: '1', name: '甲', level: 1, icon: 1, iconOutLine: 1, roleId: 1 };
  const match = (battleId: number): KingMatch => ({
    battleId,
    attackerShowVo: player,
    defenderShowVo: player,
    attackerId: '1',
    defenderId: '2',
    aBetAmount: 0,
    dBetAmount: 0,
    end: false,
    attackerWin: false,
  });
  const book = new BetBook({
    askBets: async () => [{ battleId: '1', target: '1', betAmount: 5 }],
    async askMatches(phase, group): Promise<KingMatches> {
      asked.push(group);
      return { [phase.name]: { [group]: group < 3 ? [match(group)] : [] } };
    },
    canBet: () => isOpen,
    phase: () => Phase.KING_BATTLE_32,
    onFound: () => {},
  });
  await book.look();
  expect([asked, book.hasOpenMatch]).toEqual([[], false]);
  isOpen = true;
  await Promise.all([book.look(), book.look()]);
  expect([asked, book.hasOpenMatch]).toEqual([[1, 2], true]);
  book.addBet(match(2), '2', 10);
  await book.look();
  await book.look();
  expect([asked, book.hasOpenMatch]).toEqual([[1, 2, 3, 4, 5, 6, 7, 8], false]);
});

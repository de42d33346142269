import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PackedReport } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { rows } from '#tables/core/TableWriter';
import { GroupArenaMatchRuleConfigLO } from '#tables/groupArena/GroupArenaMatchRuleConfigLO';
import { useTables } from '#test/useTables';
import { GroupArenaModule } from './GroupArenaModule';
import { GroupArenaNetCmd } from './GroupArenaNetCmd';
import { promotionOf } from './promotion';
import { recordNotes } from './recordNotes';
import type { LeagueInfo } from './records';

const row = { promotionRules: [0.2, 0.2], floorLimit: 10 };

test.each([
  [1, 10, 'up'],
  [2, 10, 'up'],
  [3, 10, undefined],
  [8, 10, undefined],
  [9, 10, 'down'],
  [1, 9, undefined],
  [0, 10, undefined],
  [-1, 10, undefined],
])('rank %i of %i goes %s', (rank, size, way) => {
  expect(promotionOf(rank, size, row)).toBe(way);
});

beforeEach(() => Object.assign(PlayerModule.ins.vo, { id: '7' }));

const player = (id: string) => ({ id, name: id, icon: 1, iconOutLine: 1 });

test.each([
  ['7', 'ATTACK', 30, -15, '积分:+30', '积分:-15'],
  ['7', 'ATTACK', 0, 0, '积分:+0', '积分:-0'],
  ['7', 'DEFEND', 0, 0, '积分:-0', '积分:-0'],
  ['8', 'DEFEND', 0, 0, '积分:-0', '积分:+0'],
])('a battle that %s begins and that ends with %s', (id, result, attackIntegral, defendIntegral, ...notes) => {
  const record = { attack: player(id), defend: player('9'), result, attackIntegral, defendIntegral };
  expect(recordNotes(record)).toEqual(notes);
});

const opponent = { id: 3, mirror: { id: '9', name: '', fight: 1 } };

function modelInSeason(): GroupArenaModule {
  vi.spyOn(RankingModule.ins, 'getRanking').mockResolvedValue(undefined as never);
  const model = GroupArenaModule.ins;
  // Nobody has been challenged or worshipped yet.
  model.setInfo({ integral: 100, refresh: 2, join: true } as LeagueInfo);
  return model;
}

afterEach(() => vi.restoreAllMocks());

test.each([
  ['ATTACK', 120],
  ['DEFEND', 100],
])('after a battle with the result %s the player has %i points', (battleResult, points) => {
  useTables(rows(GroupArenaMatchRuleConfigLO, [{ id: 3, winIntegral: 20 }]));
  vi.spyOn(BattleRoomMgr.ins, 'enter').mockReturnValue(null);
  const model = modelInSeason();
  model.fight({ battleResult } as PackedReport, [], opponent);
  expect([model.integral, model.challengeTimes]).toEqual([points, 1]);
});

test('midnight gives the free refreshes back', () => {
  vi.spyOn(GroupArenaNetCmd.ins, 'getInfo').mockReturnValue(undefined as never);
  const model = modelInSeason();
  model.onZeroHour();
  expect(model.refreshTimes).toBe(0);
});

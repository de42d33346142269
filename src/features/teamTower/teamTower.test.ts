import { beforeEach, expect, test } from 'vitest';
import type { BattleReport } from '#battle/view/room/BattleReport';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { TeamTowerConfigLO } from '#tables/teamTower/TeamTowerConfigLO';
import { useTables } from '#test/useTables';
import { canUp, deploymentOf, getSlot, kindOf } from './lineup/lineupRules';
import { TeamTowerResultConfig } from './TeamTowerResultConfig';
import { beginSeason, countVictory, levelAfter, type TowerLevel } from './towerRules';

const level = (id: number, difficulty: number, number: number) => ({ id, difficulty, level: number });
/** Main arts, a footwork and inner arts. */
const ARTS: Record<number, string> = {
  1: 'DAO',
  2: 'JIAN',
  3: 'QUAN',
  4: 'JIAN',
  5: 'DAO',
  6: 'DAO',
  21: 'QING_GONG',
  31: 'XIN_FA',
  32: 'XIN_FA',
};

beforeEach(() =>
  useTables(
    rows(TeamTowerConfigLO, [level(11, 1, 1), level(12, 1, 2), level(21, 2, 1)]),
    rows(
      MartialArtsConfigLO,
      Object.entries(ARTS).map(([id, battleType]) => ({ id: Number(id), battleType })),
    ),
  ),
);

test.each([
  [1, 0, 11],
  [1, 1, 12],
  [1, 2, 12],
  [9, 0, 11],
])('in difficulty %i, after %i levels, %i comes', (difficulty, passed, id) => {
  expect(levelAfter(difficulty, passed)?.id).toBe(id);
});

test('a victory sets the mark, also a lower one; a season keeps the drawn achievements', () => {
  const record = {
    passDungeons: { 1: 2 },
    passDraws: { 1: [11] },
    serviceDraws: { 1: [11] },
    battleTimes: 0,
    helpTimes: 0,
    taskDraws: [1],
  };
  const row = TeamTowerConfigLO.get(11) as TowerLevel;
  countVictory(record, row, true);
  countVictory(record, row, false);
  expect(record).toMatchObject({ passDungeons: { 1: 1 }, battleTimes: 1, helpTimes: 1 });
  beginSeason(record);
  expect(record).toEqual({
    passDungeons: {},
    passDraws: { 1: [11] },
    serviceDraws: {},
    battleTimes: 0,
    helpTimes: 0,
    taskDraws: [],
  });
});

test('a lost level stays lost for a player who has only seen a duel that was won', () => {
  const config = new TeamTowerResultConfig();
  config.reprot = { battleResult: 'ATTACK' } as BattleReport;
  config.aditionData = { result: { configId: 11, captainId: 7 } };
  expect(config.isWin).toBe(false);
});

/** "7:1" is the art 1 of the player 7. */
function lineup(...chosen: string[]) {
  const entries: ReturnType<typeof entry>[] = [];
  for (const text of chosen) {
    const [playerId = 0, baseId = 0] = text.split(':').map(Number);
    entries.push(entry(getSlot(entries, kindOf(baseId)) ?? 0, playerId, baseId));
  }
  return entries;
}

function entry(index: number, playerId: number, baseId: number) {
  return { index, playerId, battleMAInfo: { id: 100 * playerId + baseId, baseId, level: 1, star: 1, slotId: index } };
}

test.each([
  [['7:1'], 7, 2, undefined],
  [['7:1', '7:2'], 7, 3, '玩家达到装配数量上限'],
  [['7:1'], 8, 1, '不允许上阵相同主攻功法'],
  [['7:1', '7:2', '8:3', '8:4', '9:5'], 9, 6, '达到装配数量上限'],
  [['7:21'], 8, 21, '达到装配数量上限'],
  [['7:31'], 7, 32, '玩家达到装配数量上限'],
])('with %j the player %i brings the art %i: %s', (chosen, playerId, baseId, objection) => {
  expect(canUp(lineup(...chosen), playerId, baseId)).toBe(objection);
});

test('a slot that was left is the next to be taken; main arts are sent first, then the footwork', () => {
  const entries = lineup('7:31', '7:21', '7:1', '7:2', '8:3').filter(({ index }) => index !== 2);
  expect(getSlot(entries, kindOf(4))).toBe(2);
  expect(deploymentOf(entries, 8)).toEqual({
    playerId: 8,
    deployInfo: [
      { playerId: 7, slotId: 1, id: 701 },
      { playerId: 8, slotId: 3, id: 803 },
      { playerId: 7, slotId: 6, id: 721 },
      { playerId: 7, slotId: 7, id: 731 },
    ],
  });
});

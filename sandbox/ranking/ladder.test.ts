import { beforeEach, expect, test } from 'vitest';
import { useSampleTables } from '#test/useTables';
import { reportFile } from '../battles/battleReport';
import { GameWorld } from '../game/GameWorld';
import { loadFeatures } from '../game/loadFeatures';
import type { Player } from '../game/Player';
import { standingsOf } from './boards';
import { Ladder } from './ladder';

const features = await loadFeatures();
let player: Player;

beforeEach(async () => {
  await useSampleTables();
  const world = new GameWorld(features);
  player = world.createPlayer('u.1_3', '甲', 1001);
  world.welcome(player);
});

test('a winner climbs, and opponents, ranking and records agree', () => {
  const ladder = new Ladder({ rankType: 'LADDER', battleType: 'SPAR', top: 1000, start: 500, stakes: 30 });
  const before = ladder.rankOf(player);
  const rivals = ladder.opponents(player, 5);
  expect(rivals.map(({ rank }) => Math.abs(rank - before) <= 8)).toEqual(Array(5).fill(true));
  expect(ladder.opponents(player, 5)).not.toEqual(rivals);

  const [rival] = rivals;
  const id = rival?.member.id ?? '';
  const { record } = ladder.fight(player, id);
  expect(ladder.scoreOf(player)).toBe(500 + record.gain);
  const { entries, own } = standingsOf(player, 'LADDER');
  expect(entries.find(({ playerVo }) => playerVo?.id === id)?.value).toBe((rival?.score ?? 0) - record.gain);
  expect([own?.value, own?.rank]).toEqual([ladder.scoreOf(player), ladder.rankOf(player)]);

  const defence = ladder.attack(id, player);
  expect(defence).toMatchObject({ isAttack: false, isWin: false, gain: -30 });
  expect(reportFile(player.world, defence.reportAddress)).toBeDefined();
  expect(ladder.records(player)).toEqual([defence, record]);
});

test('on a ladder of places the two change theirs, and only when the lower one attacks', () => {
  const ladder = new Ladder({
    rankType: 'PLACES',
    battleType: 'SPAR',
    top: 1000,
    start: 500,
    stakes: 0,
    swaps: true,
  });
  const [above] = ladder.opponents(player, 5);
  const id = above?.member.id ?? '';
  const [low, high] = [ladder.rankOf(player), above?.rank];
  const afterwards = (fight: () => void) => {
    fight();
    return ladder.rankOf(player);
  };
  expect(afterwards(() => ladder.begin(player, id).finish(false, { angerManualInfos: [] }))).toBe(low);
  expect(afterwards(() => ladder.begin(player, id).finish(true, { angerManualInfos: [] }))).toBe(high);
  expect(afterwards(() => ladder.begin(player, id).finish(true, { angerManualInfos: [] }))).toBe(high);
  expect(afterwards(() => ladder.attack(id, player))).toBe(low);
});

test('a season ends for one player after the other: both are paid for the places that they had', () => {
  const ladder = new Ladder({ rankType: 'SEASON', battleType: 'SPAR', top: 1000, start: 500, stakes: 30 });
  const other = player.world.createPlayer('u.2_3', '乙', 1001);
  const above = ladder.rivals(other).filter(({ score }) => score > 530);
  const battle = ladder.remember(above.at(-1)?.member.id ?? '', other, true);
  ladder.newSeason(player);
  expect(ladder.rankOf(other)).toBe(battle.newRank);
  ladder.newSeason(other);
  expect([ladder.scoreOf(other), ladder.records(other)]).toEqual([500, [battle]]);
});

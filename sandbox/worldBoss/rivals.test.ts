import { expect, test } from 'vitest';
import { RankType } from '#features/ranking/RankType';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import { useSampleTables } from '#test/useTables';
import worldBoss from '../features/worldBoss';
import { GameWorld } from '../game/GameWorld';
import { loadFeatures } from '../game/loadFeatures';
import { MINUTE_MS } from '../game/WorldClock';
import { standingsOf } from '../ranking/boards';
import { MINUTES } from '../tables/famousBoss/invasion';

test('a player who never pays for rising ends among the best twenty, but below the first three', async () => {
  await useSampleTables();
  const world = new GameWorld(await loadFeatures());
  const player = world.createPlayer('u.1_3', '甲', 1001, ['bossStarted']);
  world.welcome(player);
  worldBoss.answers?.[Idx.ATTACK_BOSS]?.(player.stateOf(worldBoss), {}, player);
  world.passTime(MINUTES.end * MINUTE_MS);
  const { own, entries } = standingsOf(player, RankType.FAMOUS_BOSS_PERSONAL);
  expect(entries[0]?.value).toBeGreaterThan(own?.value ?? 0);
  expect(own?.rank).toBeGreaterThan(3);
  expect(own?.rank).toBeLessThanOrEqual(20);
});

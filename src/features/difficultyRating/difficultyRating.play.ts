import { expect, test, vi } from 'vitest';
import { TowerModule } from '#features/trialTower/TowerModule';
import { TowerMsg } from '#features/trialTower/TowerMsg';
import { TowerNetCmd } from '#features/trialTower/TowerNetCmd';
import { UiId } from '#framework/UiId';
import { DifficultyRatingModuleIdx as Idx } from '#net/protocol/DifficultyRatingModuleIdx';
import { monsterFighter } from '#sandbox/battles/heroFighter';
import tower from '#sandbox/features/tower';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { game } from '#test/driver/GameDriver';

test('only a player ahead of everybody is told of stronger enemies, and meets them', async () => {
  const attack = vi.spyOn(TowerModule.prototype, 'attackS2C').mockImplementation(() => {});
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.TOWER);
  await game.pass(1000);
  expect(game.sees('TowerEnterScene/难度')).toBe(false);

  game.player.stateOf(tower).levelId = 69;
  TowerModule.ins.updateModel(TowerMsg.TOWER_LEVEL_UPDATE);
  await game.untilSeen('TowerEnterScene/难度');
  TowerNetCmd.ins.attack(70);
  await game.pass(1000);
  const [guard] = attack.mock.lastCall?.[0].battleInitInfo?.defendVo?.units ?? [];
  const [usual] = monsterFighter(TowerLevelConfigLO.get(70)?.monsterId ?? 0).units;
  expect((guard?.values?.HP ?? 0) / (usual.values?.HP ?? 1)).toBeCloseTo(1.05);
});

test('a rate that was lost with the line is asked for again', async () => {
  await game.login({ stages: ['veteran', 'towerCleared'] });
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.GET_RATE, at: 'reply' });
  await game.open(UiId.TOWER);
  await game.untilSeen('TowerEnterScene/难度');
});

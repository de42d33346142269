import { test } from 'vitest';
import { UiId } from '#framework/UiId';
import { DifficultyRatingModuleIdx as Idx } from '#net/protocol/DifficultyRatingModuleIdx';
import { game } from '#test/driver/GameDriver';

test('a rate that was lost with the line is asked for again', async () => {
  await game.login({ stages: ['veteran'] });
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.GET_RATE, at: 'reply' });
  await game.open(UiId.TOWER);
  await game.untilSeen('TowerEnterScene/难度');
});

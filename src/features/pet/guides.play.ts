import { expect, test } from 'vitest';
import petFeature from '#sandbox/features/pet';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { PetModule } from './model/PetModule';

test('the guides lead to the first deployed companion, and on to its next level', async () => {
  await game.login({ stages: ['veteran'] });
  Object.assign(game.player.stateOf(petFeature), { battlePetId: null, assistPets: {} });
  game.player.world.cutLines();
  await game.until(() => !PetModule.ins.battlePetId, 'an empty lineup');
  await game.open('CULTIVATE_ENTER');
  await game.pass(500);

  await followGuide('PetLineupGuide', 'petBtn', 'lineupOne', 'certainBtn');
  expect(PetModule.ins.getPetByPos(0)?.level).toBe(62);
  await followGuide('PetUpLevelGuide', 'cardOne#1', 'PetBaseInfoView/upBtn');
  expect(PetModule.ins.getPetByPos(0)?.level).toBe(63);
});

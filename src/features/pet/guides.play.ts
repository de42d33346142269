import { expect, test } from 'vitest';
import { GuideMgr } from '#main/guides/GuideMgr';
import petFeature from '#sandbox/features/pet';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from '#test/driver/GameDriver';
import { PetModule } from './PetModule';

/** Waits for the hand to rest on each, and taps it. */
async function follow(template: string, ...paths: string[]): Promise<void> {
  GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], [template]));
  for (const path of paths) {
    const isHandOn = () => {
      if (!game.sees('GuideHandItem') || !game.sees(path)) return false;
      const [hand, target] = [game.node('GuideHandItem'), game.node(path)];
      return Math.hypot(hand.worldX - target.worldX, hand.worldY - target.worldY) < 2;
    };
    await game.until(isHandOn, `the hand on ${path}`);
    game.tap(path);
  }
  await game.pass(500);
}

test('the guides lead to the first deployed companion, and on to its next level', async () => {
  await game.login({ stages: ['veteran'] });
  Object.assign(game.player.stateOf(petFeature), { battlePetId: null, assistPets: {} });
  game.player.world.cutLines();
  await game.until(() => !PetModule.ins.battlePetId, 'an empty lineup');
  await game.open('CULTIVATE_ENTER');
  await game.pass(500);

  await follow('PetLineupGuide', 'petBtn', 'lineupOne', 'certainBtn');
  expect(PetModule.ins.getPetByPos(0)?.level).toBe(62);
  await follow('PetUpLevelGuide', 'PetCardItem#1', 'PetBaseInfoView/upBtn');
  expect(PetModule.ins.getPetByPos(0)?.level).toBe(63);
});

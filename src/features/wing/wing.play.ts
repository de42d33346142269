import { expect, test, vi } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import wings from '#sandbox/features/wing';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { SuperText } from '#ui/text/SuperText';
import { WingModule } from './WingModule';
import { WingNetCmd } from './WingNetCmd';
import { WingState } from './WingState';

const onServer = () => game.player.stateOf(wings);

test('the wing is fed to its cap and pays for the next stage; a double tap pays once', async () => {
  await openAsVeteran(UiId.WING);
  const { fight } = PlayerModule.ins;
  game.tap('oneKeyUpgradeBtn');
  game.tap('oneKeyUpgradeBtn');
  await game.pass(250);
  expect([game.text('levelTxt'), game.text('expTF')]).toEqual(['4阶5级', '0/240']);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  await tapAndWait('oneKeyUpgradeBtn');
  expect([game.text('expTF'), WingModule.ins.getNextStageLevelByNow()]).toEqual(['240/240', '5阶1级']);
  const promised = game.text('WingLevelAttrTxt/nextAttrTxt');
  const button = middleOnScreen(game.node('升阶'));
  game.tapAt(button);
  await game.untilSeen('oneKeyUpgradeBtn');
  game.tapAt(button);
  await game.pass(600);
  expect([game.text('levelTxt'), game.sees('oneKeyUpgradeBtn')]).toEqual(['5阶1级', true]);
  expect(game.text('WingLevelAttrTxt/curAttrTxt')).toBe(promised);
});

test('a next stage without a price has no button and no red point', async () => {
  await openAsVeteran(UiId.WING);
  const { stageLo } = WingModule.ins;
  if (!stageLo) throw new Error('No stage');
  vi.spyOn(WingModule.ins, 'stageLo', 'get').mockReturnValue({ ...stageLo, costs: undefined });
  await tapAndWait('oneKeyUpgradeBtn', 'oneKeyUpgradeBtn');
  const isLit = RedPointMgr.ins.getRedPointVod(RedPointId.WING_MAIN).checkLight();
  expect([WingModule.ins.checkState(), isLit]).toEqual([WingState.STAGE_UP, false]);
  expect([game.sees('upgradeBtn'), game.sees('oneKeyUpgradeBtn')]).toEqual([false, false]);
});

test('at the end of the last stage nothing is left to press', async () => {
  await openAsVeteran(UiId.WING, 'wingLastStage');
  await tapAndWait('oneKeyUpgradeBtn', '已达上限');
  expect([WingModule.ins.checkState(), WingModule.ins.getNextStageLevelByNow()]).toEqual([WingState.FULL, '已满级']);
  expect(game.node('expBarImg').w).toBe(546);
});

test('a skin is unlocked, followed and given a star, also by a player who follows none', async () => {
  await openAsVeteran(UiId.WING, 'wingNoSkin');
  expect(game.sees('petBox')).toBe(false);
  await tapAndWait('changeBtn');
  expect(game.sees('跟随')).toBe(true);
  await tapAndWait('WingSkinStarItem#4', 'sureBtn');
  expect(onServer().skins).not.toHaveProperty('6');

  // By the time of the reply the player has gone on to another skin, and stays there.
  await tapAndWait('WingSkinStarItem#1');
  WingNetCmd.ins.unlockSkin(3);
  await game.until(() => WingModule.ins.checkIsActiveSkin(3), 'the reply');
  await game.pass(100);
  expect(game.text('WingSkinWin/nameTF')).toBe('青灵狸');
  await tapAndWait('WingSkinStarItem#1', 'wearBtn', 'WingSkinWin/upgradeBtn');
  expect([onServer().skinId, onServer().skins[3]]).toEqual([3, 1]);
  expect(WingModule.ins.getSkinSkillAttrs()).toEqual([{ type: 'HIT', value: expect.closeTo(0.02) }]);
  await tapAndWait('WingSkinPreviewWin/item2');
  expect(game.node('wingSkillDescHtml').getComponent(SuperText)?.text).toContain('2%');
});

test('the automatic level-up stops before a stage that costs', async () => {
  await openAsVeteran(UiId.WING);
  const net = WingNetCmd.ins;
  net.isUpping = true;
  void net.autoUpLv((_gain, _goesOn, next) => next?.());
  await game.until(() => !net.isUpping, 'the loop to end');
  expect(onServer().lvVo).toEqual({ stage: 4, level: 20, exp: 240 });
});

test('the followed pet trots behind the idle hero, and makes way for the next', async () => {
  await game.login({ stages: ['veteran'], idleBattle: true });
  const follows = (skinId: number) => {
    const pet = game.sees('wingPet') && game.node('wingPet');
    return pet instanceof SpineAnimation && pet.spineUrl === WingModule.ins.getWingSkinURL(skinId);
  };
  await game.until(() => follows(2), 'the pet');
  WingNetCmd.ins.wearSkin(4);
  await game.until(() => follows(4), 'the other pet');
});

test('the guide leads to the level-up, and from the last of a stage to the next stage', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  await followGuide('PetUpgradeGuide', 'wingBtn', 'oneKeyUpgradeBtn');
  for (const button of ['oneKeyUpgradeBtn', 'upgradeBtn']) await followGuide('PetUpgradeGuide', button);
  expect(onServer().lvVo.stage).toBe(5);
});

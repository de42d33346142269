import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { GameScreen } from '#engine/camera/GameScreen';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { PetScene } from '#features/pet/list/view/PetScene';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { duel } from '#test/battle/duel';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { MarkerState } from '../buildings/buildingStates';
import { InstallationDataMgr } from '../buildings/InstallationDataMgr';
import { InstallationModule } from '../buildings/InstallationModule';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { InstallationUIMgr } from './InstallationUIMgr';

const DRILL_GROUND = 5;
const FORGE = 9;

const map = () => InstallationUIMgr.ins.getMapView();

test('the arrow leads to a free place, where a house is ordered, built and unveiled', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const slot = InstallationDataMgr.ins.canBuildLocateVo();
  const house = map().getMapBtn(slot);
  expect(house?.buildImg.skin).toBe('home_plot');
  game.tap('locateItem/localBox');
  await game.untilSeen('InstallationUnlockWin');
  game.tap('InstallationUnlockWin/动工');
  await game.until(() => house?.buildImg.skin === 'home_works', 'the scaffold');
  await game.skip((slot?.levelUpCdTime ?? 0) - game.player.world.now() + 500);
  await game.until(() => house?.buildImg.skin === slot?.levelLo.buildIcon, 'the new house');
  expect([slot?.isBuildComplete(), slot?.isBuildFinish]).toEqual([true, false]);
});

test('the first visit begins where the hall will stand, and the hall finishes the first task', async () => {
  await game.login({ stages: ['emptyValley'] });
  await game.open(UiId.INSTALLATION);
  // The greetings of the day lie over the homestead.
  await game.tapWhenSeen('SevenGiftTips/closeBtn');
  await game.tapWhenSeen('LoopSignWin/closeBtn');
  await game.closeRewards();
  game.tap('house_1_1/clickBox');
  await game.tapWhenSeen('InstallationUnlockWin/动工');
  await game.until(() => game.sees('taskView/doneImg'), 'the finished task');
  game.tap('taskView/taskNode');
  await game.until(() => game.sees('taskView/建造2座建筑'), 'the next task');
});

test('a harvest is fetched by a tap, and not by a finger that drags the map', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const slot = InstallationModule.ins.slots.find((each) => each.hasHarvest && each.showState() === MarkerState.HARVEST);
  if (!slot) throw new Error('nothing to harvest');
  InstallationUIMgr.ins.local(slot);
  game.frames(2);
  const { index, baseLo } = slot;
  const marker = `sign_${baseLo.position}_${index}/marker`;
  const { ins: touch } = TouchInput;
  const { x, y } = middleOnScreen(game.node(marker));
  touch.start(x, y);
  for (let step = 1; step <= 5; step++) {
    touch.move(x + 4 * step, y);
    game.frames();
  }
  touch.end(x + 20, y);
  await game.pass(500);
  expect(slot.hasHarvest).toBe(true);
  game.tap(marker);
  await game.until(() => !slot.hasHarvest, 'an empty store');
});

test('what was finished while the player was elsewhere is unveiled one after the other', async () => {
  await game.login({ stages: ['veteran'] });
  const finished = InstallationModule.ins.slots.filter((slot) => slot.isBuildComplete()).slice(0, 3);
  for (const slot of finished) slot.isUpgradFinish = true;
  const waiting = () => finished.filter((slot) => slot.isUpgradFinish).length;
  await game.open(UiId.INSTALLATION);
  await game.until(() => waiting() === 2, 'the first');
  await game.pass(500);
  expect(waiting()).toBe(2);
  await game.until(() => waiting() === 0, 'the others');
});

test('the valley rests while the player is elsewhere or fights', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  expect(map().world.isRunning).toBe(true);
  await game.open(UiId.PET);
  await game.pass(600);
  expect(map().world.isRunning).toBe(false);

  const forge = InstallationModule.ins.getIndexVoData(FORGE, 1);
  InstallationUIMgr.ins.openInstallationScene(true, FORGE);
  await game.pass(600);
  const { x, y } = map().cameraController.camera.node;
  expect([map().world.isRunning, x, y]).toEqual([true, map().getMapBtn(forge)?.x, map().getMapBtn(forge)?.y]);

  BattleRoomMgr.ins.enter(duel('ARENA'));
  await game.until(() => !map().world.isRunning, 'the battle');
  BattleRoomMgr.ins.clearRoom('ARENA');
  await game.until(() => map().world.isRunning, 'the valley');
});

test('a valley that nobody has seen for minutes gives its memory back, and is there again at the next visit', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const first = map();
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  game.ms(130_000);
  expect(first.node.isValid).toBe(false);
  await game.open(UiId.INSTALLATION);
  expect(map().world.isRunning).toBe(true);
});

test('a player who is elsewhere for minutes comes back to the same place, and to what was finished', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  game.frameMs = 100;
  const [forge, ground] = [FORGE, DRILL_GROUND].map((baseId) => InstallationModule.ins.getIndexVoData(baseId, 1));
  if (!forge || !ground) throw new Error('no such buildings');
  const lookAway = async (finished?: InstallationVoData) => {
    const left = map();
    await game.open(UiId.PET);
    if (finished) finished.isUpgradFinish = true;
    game.ms(130_000);
    expect([left.node.isValid, InstallationUIMgr.ins.hasMap]).toEqual([false, false]);
    PetScene.closeUI();
    await game.until(() => InstallationUIMgr.ins.hasMap && map().world.isRunning, 'the valley');
  };
  const isSeen = (slot: InstallationVoData) => {
    const { x, y } = map().cameraController.camera.node;
    return x === map().getMapBtn(slot)?.x && y === map().getMapBtn(slot)?.y;
  };
  // The player leaves in the middle of a celebration.
  forge.isUpgradFinish = true;
  InstallationUIMgr.ins.local(forge);
  InstallationUIMgr.ins.checkOpenSuccessWin();
  await lookAway();
  expect(isSeen(forge)).toBe(true);
  await game.until(() => !!map().plantView.getMatureSoil(), 'the soils');

  await lookAway(ground);
  expect(isSeen(ground)).toBe(true);
  await game.until(() => !ground.isUpgradFinish, 'the celebration');
  map().cameraController.moveTo(0, -900);
  await game.until(() => game.sees('locateItem/localBox'), 'the arrow');

  // On a higher screen it moves to the new edge.
  GameScreen.setWindow(1080, 2400);
  Director.ins.event(Director.EVENT_RESIZE);
  game.frames(2);
  const arrow = game.node('locateItem/localBox');
  expect(arrow.y + arrow.h / 2).toBe(game.node('locateItem').h / 2);
});

import { expect, test, vi } from 'vitest';
import { withoutNoise } from '#framework/core/numbers';
import { UiId } from '#framework/UiId';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { BagModule } from '#model/bag/BagModule';
import { GainWayJumper } from '#model/gainWay/GainWayJumper';
import { CostSO } from '#model/reward/CostSO';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { InstallationModuleIdx as Idx } from '#net/protocol/InstallationModuleIdx';
import { HomeGuide, HomeItem } from '#sandbox/tables/home/buildings';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, lose } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { BuildingState } from '../buildings/buildingStates';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationNetCmd } from '../buildings/InstallationNetCmd';
import { InstallationVoData } from '../buildings/InstallationVoData';
import { InstallationSettledSelectWin } from './view/InstallationSettledSelectWin';

const HALL = 1;
const INN = 11;
const MINE = 7;

async function openHouse(baseId: number, index = 1): Promise<InstallationVoData> {
  await openAsVeteran(UiId.INSTALLATION);
  const slot = InstallationModule.ins.getIndexVoData(baseId, index);
  if (!slot) throw new Error(`There is no building ${baseId}`);
  slot.buildIconClick();
  await game.untilSeen('InsBuildUpgradMainScene');
  await game.pass(300);
  return slot;
}

async function followHand(end: string): Promise<void> {
  for (let taps = 0; taps < 5 && !game.sees(end); taps++) {
    await game.untilSeen('GuideHandItem');
    game.tapAt(middleOnScreen(game.node('GuideHandItem')));
    await game.pass(700);
  }
  expect(game.sees(end)).toBe(true);
}

function expectHandAt(path: string): void {
  const [hand, button] = [game.node('GuideHandItem'), game.node(path)];
  expect(Math.hypot(hand.worldX - button.worldX, hand.worldY - button.worldY)).toBeLessThan(2);
}

test('companions come and go by their places, and the window leads back page by page', async () => {
  const mine = await openHouse(MINE);
  const before = mine.addMinuteValue();
  game.tap('upgradImg');
  await game.untilSeen('upgradView');
  game.tap('InsBuildSystemSettledPlayerStateItem#1/clickBox');
  await game.untilSeen('settledView/InstallationSettledSelectItem');
  // Without a pause it would be the second of two quick taps.
  await game.pass(300);
  game.tap('InsBuildSystemSettledPlayerStateItem#1/clickBox');
  await game.until(() => mine.staff.enterPetInfos().length === 0, 'the empty place');
  const alone = mine.addMinuteValue();
  expect(alone).toBeLessThan(before);
  game.tap('settledView/InstallationSettledSelectItem#1');
  await game.until(() => mine.staff.enterPetInfos().length === 1, 'somebody at work');
  expect(game.text('settledView/addSpeedTF')).toBe(`（赤铁矿+${withoutNoise(mine.addMinuteValue() - alone)}）`);
  game.tap('sheetBox/ribbonImg');
  await game.pass(200);
  expect(game.sees('settledView')).toBe(true);
  game.tap('sheetBox/closeBtn');
  await game.untilSeen('upgradView');
  game.tap('sheetBox/closeBtn');
  await game.untilSeen('detailView');
  game.tap('sheetBox/closeBtn');
  await game.untilGone('InsBuildUpgradMainScene');
  expect(game.sees('InstallationMainScene/taskView')).toBe(true);
});

test('two quick taps send one companion, though another lies under the finger by then', async () => {
  const inn = await openHouse(INN);
  game.tap('InsBuildSystemSettledPlayerStateItem#1/clickBox');
  await game.untilSeen('settledView/InstallationSettledSelectItem');
  const card = middleOnScreen(game.node('settledView/InstallationSettledSelectItem#3'));
  game.tapAt(card);
  await game.until(() => inn.staff.enterPetInfos().length === 1, 'somebody at work');
  await game.pass(100);
  game.tapAt(card);
  await game.pass(1000);
  expect(inn.staff.enterPetInfos()).toHaveLength(1);
});

test('all furniture is raised, then the house', async () => {
  const mine = await openHouse(MINE, 3);
  game.tap('upgradImg');
  await game.tapWhenSeen('upgradView/立即完成');
  await game.untilGone('InsBuildUpgradMainScene');
  await game.pass(500);
  mine.buildIconClick();
  await game.untilSeen('detailView/提升');
  while (!mine.furnishing.checkSelfUpgradBaseIsAchieve()) {
    const { value } = mine.furnishing.progress;
    game.tap('detailView/itemSureBtn');
    await game.until(() => mine.furnishing.progress.value > value, 'a better piece');
  }
  game.tap('upgradImg');
  await game.untilSeen('upgradView');
  game.tap('upgradView/升级');
  // The one worker is busy.
  await game.untilSeen('TimeQueueHireWin');
  game.tap('TimeQueueHireWin/立即租用');
  await game.untilSeen('TimeQueueHireWin/延长租用');
  game.tap('TimeQueueHireWin/closeBtn');
  await game.untilGone('TimeQueueHireWin');
  const order = middleOnScreen(game.node('upgradView/升级'));
  game.tapCalmly(order);
  await game.pass(150);
  game.tapAt(order);
  await game.until(() => mine.getState() === BuildingState.UPGRADING, 'the works');
  await game.pass(500);
  expect([game.sees('InsBuildUpgradMainScene'), game.sees('InstallationMainScene/taskView')]).toEqual([false, true]);
});

test('the hall changes two places at once', async () => {
  const hall = await openHouse(HALL);
  game.tap('tabBox/管理');
  await game.tapWhenSeen('InsBuildSystemManageItem#1/InsBuildSystemManageSlotItem#1');
  await game.untilSeen('InstallationSettledSelectWin/InstallationSettledSelectItem');
  game.tap('InstallationSettledSelectWin/InstallationSettledSelectItem#1');
  game.tap('InstallationSettledSelectWin/InstallationSettledSelectItem#2');
  expect(hall.staff.enterPetInfos()).toEqual([]);
  game.tap('InstallationSettledSelectWin/确定');
  // Opened before the two have come, the window doesn't know of them, and its order doesn't call them back.
  game.tap('InsBuildSystemManageItem#1/InsBuildSystemManageSlotItem#1');
  game.tap('InstallationSettledSelectWin/InstallationSettledSelectItem#3');
  game.tap('InstallationSettledSelectWin/确定');
  await game.until(() => hall.staff.enterPetInfos().length === 2, 'two at work');
  await tapAndWait('InstallationSettledSelectWin/确定');
  await game.untilGone('InstallationSettledSelectWin');
  expect(hall.staff.enterPetInfos()).toHaveLength(2);
  await game.tapWhenSeen('InsBuildSystemManageItem#1/InsBuildSystemManageSlotItem#1');
  await game.tapWhenSeen('InstallationSettledSelectWin/InstallationSettledSelectItem#1');
  game.tap('InstallationSettledSelectWin/确定');
  await game.until(() => hall.staff.enterPetInfos().length === 1, 'one at work');
  // The server still names the place that was left.
  InstallationNetCmd.ins.info();
  await game.pass(500);
  expect(hall.staff.enterPetInfos()).toHaveLength(1);
  game.tap('tabBox/建筑');
  await game.untilSeen('detailView');
});

test('a companion who arrives elsewhere is no longer chosen, and the others are sent', async () => {
  const hall = await openHouse(HALL);
  const inn = InstallationModule.ins.getIndexVoData(INN, 1) as InstallationVoData;
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.ENTER, at: 'late' });
  InstallationNetCmd.ins.enter(hall, { 0: inn.staff.petList()[0]?.pet?.petId ?? 0 });
  InstallationSettledSelectWin.openUI(inn);
  await tapAndWait('InstallationSettledSelectItem#1', 'InstallationSettledSelectItem#2');
  await game.until(() => hall.staff.enterPetInfos().length === 1, 'somebody at work');
  game.tap('InstallationSettledSelectWin/确定');
  await game.until(() => inn.staff.enterPetInfos().length === 1, 'the other one at work');
});

test('a hand leads from the map to the order of a new building', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  await game.pass(1000);
  GuideTriggerMgr.ins.check(HomeGuide.BUILD);
  await game.untilSeen('GuideHandItem');
  game.tapAt(middleOnScreen(game.node('GuideHandItem')));
  await game.untilSeen('InstallationUnlockWin');
  await game.pass(500);
  expectHandAt('InstallationUnlockWin/unlockBtn');
});

test('a hand that waits for the hall leads out of the window of another house', async () => {
  await game.login({ stages: ['emptyValley'] });
  await game.open(UiId.INSTALLATION);
  await game.tapWhenSeen('SevenGiftTips/closeBtn');
  await game.tapWhenSeen('LoopSignWin/closeBtn');
  await game.closeRewards();
  await game.untilSeen('GuideHandItem');
  game.tap('house_3_1/clickBox');
  await game.untilSeen('InstallationUnlockWin/灵田');
  await game.pass(1000);
  expect(game.sees('GuideHandItem')).toBe(false);
  await game.pass(6000);
  expectHandAt('InstallationUnlockWin/closeBtn');
  game.tap('InstallationUnlockWin/closeBtn');
  await game.untilGone('InstallationUnlockWin');
  await followHand('InstallationUnlockWin/议事厅');
  expectHandAt('InstallationUnlockWin/unlockBtn');
});

test('a hand finds work for a companion though every building could be raised as well', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  await game.pass(1000);
  const working = () => InstallationModule.ins.slots.flatMap((slot) => slot.staff.enterPetInfos()).length;
  const before = working();
  GuideTriggerMgr.ins.check(HomeGuide.STATION);
  for (let taps = 0; taps < 5 && working() === before; taps++) {
    await game.untilSeen('GuideHandItem');
    game.tapAt(middleOnScreen(game.node('GuideHandItem')));
    await game.pass(700);
  }
  expect(working()).toBe(before + 1);
});

test.each([
  { what: 'the order of the hall, which asks to be harvested first', isRich: true, end: 'upgradView/升级' },
  { what: 'the hall that lacks ore', guide: HomeGuide.RAISE_HALL, end: 'InsBuildUpgradMainScene' },
  { what: 'a building that is too dear', guide: HomeGuide.BUILD, end: 'InstallationUnlockWin' },
])('a task of the homestead leads to $what', async ({ isRich, guide = HomeGuide.RAISE_HALL, end }) => {
  await game.login({ stages: ['veteran'] });
  if (isRich) gain(`2_${HomeItem.ORE}_100000,0_0_100000000`);
  else
    lose(
      `2_${HomeItem.ORE}_${BagModule.ins.getItemNumByBaseID(HomeItem.ORE)},0_0_${CurrencyMgr.ins.getMoneyByType('COPPER')}`,
    );
  await game.open(UiId.INSTALLATION);
  await game.pass(1000);
  new GainWayJumper(`${guide}`).run();
  await followHand(end);
});

test('a hand that has waited for a building that was busy leads through to its next order', async () => {
  await game.login({ stages: ['veteran'] });
  gain(`2_${HomeItem.ORE}_100000,0_0_100000000`);
  await game.open(UiId.INSTALLATION);
  await game.pass(1000);
  const busy = vi.spyOn(InstallationVoData.prototype, 'getState').mockReturnValue(BuildingState.UPGRADING);
  GuideTriggerMgr.ins.check(HomeGuide.RAISE_HALL);
  await game.pass(1000);
  expect(game.sees('GuideHandItem')).toBe(false);
  busy.mockRestore();
  await followHand('upgradView/升级');
  expectHandAt('upgradView/升级');
});

test('a player who lacks ore is led out of the window, to the mine', async () => {
  await openHouse(INN);
  new CostSO({ type: 'ITEM', code: HomeItem.ORE, amount: 1e6 }).isEnough(true);
  await tapAndWait('GainWayWin/前往');
  await game.untilGone('InsBuildUpgradMainScene');
  expect([game.sees('GainWayWin'), game.sees('MainBottomAreaScene')]).toEqual([false, true]);
  const { x, y } = middleOnScreen(game.node(`house_${MINE}_1`));
  expect(Math.hypot(x - 360, y - 640)).toBeLessThan(200);
});

import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { PetModule } from '#features/pet/model/PetModule';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { BagModule } from '#model/bag/BagModule';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { FurnaceModuleIdx } from '#net/protocol/FurnaceModuleIdx';
import { InstallationModuleIdx } from '#net/protocol/InstallationModuleIdx';
import { PlantModuleIdx } from '#net/protocol/PlantModuleIdx';
import tasks from '#sandbox/features/task';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { HomeItem } from '#sandbox/tables/home/buildings';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, lose } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { pay } from '#test/driver/pay';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { BuildingState } from './buildings/buildingStates';
import { InstallationDataMgr } from './buildings/InstallationDataMgr';
import { InstallationModule } from './buildings/InstallationModule';
import { InstallationNetCmd } from './buildings/InstallationNetCmd';
import { InstallationResourceModule } from './buildings/InstallationResourceModule';
import type { InstallationVoData } from './buildings/InstallationVoData';
import { FurnaceModule, SmeltState } from './furnace/FurnaceModule';
import { FurnaceNetCmd } from './furnace/FurnaceNetCmd';
import { FurnaceAlchemyScene } from './furnace/view/FurnaceAlchemyScene';
import { InstallationUIMgr } from './map/InstallationUIMgr';
import { PlantHelper } from './plant/PlantHelper';
import { PlantModule } from './plant/PlantModule';
import { PlantNetCmd } from './plant/PlantNetCmd';
import { PlantGrowthStage, PlantSoilState } from './plant/PlantSoilVoData';
import { PlantExchangeWin } from './plant/view/PlantExchangeWin';
import { PlantPrivilegeWin } from './plant/view/PlantPrivilegeWin';
import { PlantScene } from './plant/view/PlantScene';
import { PlantStoreWin } from './plant/view/PlantStoreWin';
import { InstallationSpeedUpQueueWin } from './queues/InstallationSpeedUpQueueWin';
import { TimeQueueHireWin } from './queues/TimeQueueHireWin';
import { TimeQueueModule } from './queues/TimeQueueModule';
import { TimeQueueNetCmd } from './queues/TimeQueueNetCmd';

const HALL = 1;
const FURNACE = 2;
const MINE = 7;
const SHRINE = 101;
const SAND_OF_AN_HOUR = 1702;

function house(baseId: number, index = 1): InstallationVoData {
  const found = InstallationModule.ins.getIndexVoData(baseId, index);
  if (!found) throw new Error(`There is no building ${baseId}`);
  return found;
}

test('the hall is built while the player is elsewhere, and opens the next buildings', async () => {
  await game.login();
  expect([house(HALL).getState(), house(MINE).getState()]).toEqual([BuildingState.BUYABLE, BuildingState.LOCKED]);
  InstallationNetCmd.ins.buy(HALL, 1);
  InstallationNetCmd.ins.buy(HALL, 1);
  await game.until(() => house(HALL).getState() === BuildingState.UNDER_CONSTRUCTION, 'the works');
  expect(house(HALL).isBuildComplete()).toBe(false);
  await game.until(() => house(HALL).isBuildComplete(), 'the hall');
  await game.until(() => house(HALL).isBuildFinish, 'its unveiling');
  game.player.give('0_0_5000');
  expect(house(MINE).checkUnlockIsAchieve()).toBe(true);
});

test('an upgrade can be hurried, keeps who came to work meanwhile, and is paid once', async () => {
  await game.login({ stages: ['veteran'] });
  const tea = house(8);
  const job = TimeQueueModule.ins.getUseMinTimeQueue('INSTALLATION');
  expect([tea.getState(), tea.level, job?.content?.id]).toEqual([BuildingState.UPGRADING, 7, tea.onlyId]);

  const idle = InstallationDataMgr.ins.petList().find(({ petId }) => !InstallationDataMgr.ins.getPetEnterInsVo(petId));
  const before = tea.addTotalValue();
  InstallationNetCmd.ins.enter(tea, { 0: idle?.petId ?? 0 });
  await game.until(() => tea.staff.enterPetInfos().length > 0, 'somebody at work');
  expect([tea.staff.enterPetInfos(), tea.staff.petTotalStar()]).toEqual([[idle?.petId], idle?.stageLv]);
  expect(tea.addTotalValue()).toBeGreaterThanOrEqual(before);

  if (job) TimeQueueNetCmd.ins.useItemToSpeedUp(job, SAND_OF_AN_HOUR, 2);
  await game.until(() => tea.level === 8, 'the next level');
  expect([tea.level, tea.isUpgradFinish, tea.staff.enterPetInfos()]).toEqual([8, true, [idle?.petId]]);
  expect(TimeQueueModule.ins.checkHasEmptyTimeQueue('INSTALLATION')).toBe(true);
});

test('a second tap on the immediate upgrade pays nothing until the new level is seen', async () => {
  await game.login({ stages: ['veteran'] });
  const mine = house(MINE);
  expect(mine.getState()).toBe(BuildingState.UNMET);
  const third = house(MINE, 3);
  expect(third.getState()).toBe(BuildingState.UPGRADABLE);
  const ore = () => BagModule.ins.getItemNumByBaseID(HomeItem.ORE);
  const before = ore();
  vi.spyOn(InstallationModule.ins, 'pushPushInstallLevelUp').mockImplementationOnce(() => {});
  InstallationNetCmd.ins.levelUp(third, true);
  await game.until(() => ore() < before, 'the costs');
  InstallationNetCmd.ins.levelUp(third, true);
  await game.pass(1000);
  expect([third.level, before - ore()]).toEqual([3, 18]);
});

test('two quick taps on the immediate upgrade of a building without furniture pay for one level', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const shrine = house(SHRINE);
  const before = shrine.level;
  shrine.upgradStateClick();
  await game.untilSeen('immedCompleteBtn');
  await game.pass(500);
  const button = middleOnScreen(game.node('immedCompleteBtn'));
  game.tapAt(button);
  await game.pass(200);
  game.tapAt(button);
  await game.pass(1000);
  expect(shrine.level - before).toBe(1);
});

test('a level that comes before the reply to its request is not waited for again', async () => {
  await game.login({ stages: ['veteran'] });
  const mine = house(MINE, 3);
  InstallationNetCmd.ins.levelUp(mine, true);
  InstallationModule.ins.pushPushInstallLevelUp({ baseId: MINE, installId: mine.onlyId ?? 0, level: 4 });
  await game.pass(500);
  expect([mine.level, mine.isLevelDue]).toEqual([4, false]);

  // A queue may name the building as it will be, and then the level that comes is the one that it names.
  const content = { id: mine.onlyId ?? 0, baseId: MINE, index: 3, level: 5 };
  const queue = { key: 99, timeQueueType: 'INSTALLATION', timeQueueEndTime: -1, endTime: TimerMgr.time - 1, content };
  TimeQueueModule.ins.updateTimeQueue(queue);
  InstallationModule.ins.pushPushInstallLevelUp({ baseId: MINE, installId: content.id, level: 5 });
  expect([mine.level, mine.isLevelDue]).toEqual([5, false]);

  // Or the level comes first, and the queue names the building as it is by then.
  vi.spyOn(InstallationNetCmd.ins, 'netLevelUp').mockImplementationOnce((_id, _immediate, onDone) => {
    InstallationModule.ins.pushPushInstallLevelUp({ baseId: MINE, installId: content.id, level: 6 });
    onDone?.({ timeQueueVo: { ...queue, content: { ...content, level: 6 } }, costs: [] });
    return true;
  });
  InstallationNetCmd.ins.levelUp(mine, true);
  expect([mine.level, mine.isLevelDue]).toEqual([6, false]);
});

test('stores fill with time until somebody fetches, from one after the other', async () => {
  await game.login({ stages: ['veteran'] });
  const mines = [house(MINE, 3), house(MINE)];
  const stocks = InstallationResourceModule.ins;
  const ore = () => BagModule.ins.getItemNumByBaseID(HomeItem.ORE);
  const before = ore();
  await game.skip(2 * HOUR_MS);
  const stored = mines.map((mine) => stocks.resourceInfoNum(mine));
  expect(stored[0]).toBeGreaterThan(24 * house(MINE, 3).addTotalValue() - 1);
  for (const { onlyId = 0 } of mines) stocks.reqGather([onlyId]);
  await game.until(() => mines.every((mine) => stocks.resourceInfoNum(mine) < 1), 'empty stores');
  expect(ore() - before).toBe(stored.reduce((sum, amount) => sum + Math.floor(amount), 0));
});

test('the shrine sends each hour what its level says', async () => {
  await game.login({ stages: ['veteran'] });
  const push = vi.spyOn(game.player, 'push');
  await game.skip(HOUR_MS);
  const { MODULE, PUSH_INSTALL_AUTO_REWARD } = InstallationModuleIdx;
  const sent = push.mock.calls.find(([id, command]) => id === MODULE && command === PUSH_INSTALL_AUTO_REWARD);
  const [money] = (sent?.[2] as { rewardResults: RewardRecord[] } | undefined)?.rewardResults ?? [];
  expect(house(SHRINE).level).toBeGreaterThan(1);
  expect(house(SHRINE).levelLo?.curEffects?.map(({ value }) => value)).toContain(`${money?.amount}/时`);
});

test('a rented queue takes a second job, and leaves when its time and its work are over', async () => {
  await game.login({ stages: ['veteran'] });
  const queues = () => TimeQueueModule.ins.timeQueueInfos('INSTALLATION').length;
  TimeQueueNetCmd.ins.buyTimeQueue('INSTALLATION');
  TimeQueueNetCmd.ins.buyTimeQueue('INSTALLATION');
  await game.until(() => queues() > 1, 'the queue');
  InstallationNetCmd.ins.levelUp(house(MINE, 3));
  await game.until(() => house(MINE, 3).getState() === BuildingState.UPGRADING, 'the works');
  expect([queues(), TimeQueueModule.ins.purchasedTimes('INSTALLATION')]).toEqual([2, 1]);
  await game.skip(49 * HOUR_MS);
  await game.until(() => house(MINE, 3).level === 4, 'the next level');
  expect(queues()).toBe(1);
});

test('a player who has agreed to the price of a rental is asked again when it has risen', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const rentals = () => TimeQueueModule.ins.purchasedTimes('INSTALLATION');
  for (const count of [1, 2]) {
    TimeQueueNetCmd.ins.buyTimeQueue('INSTALLATION');
    await game.until(() => rentals() === count, 'the rental');
  }
  TimeQueueHireWin.openUI('INSTALLATION');
  await tapAndWait('TimeQueueHireWin/hireBtn');
  game.tap('ConfirmWin/确定');
  game.tap('TimeQueueHireWin/hireBtn');
  await game.until(() => rentals() === 3, 'the rental');
  await tapAndWait('ConfirmWin/确定');
  expect([rentals(), game.sees('ConfirmWin/是否确认花费200元宝延长租用2880分钟？')]).toEqual([3, true]);
});

test('another account finds only its own buildings', async () => {
  await game.login({ stages: ['veteran'] });
  expect(house(HALL).isUnlock()).toBe(true);
  const known = house(HALL);
  InstallationModule.ins.onInit({ installationVos: [{ id: 71, baseId: MINE, index: 1, level: 2 }] });
  expect([house(HALL), known.isUnlock(), house(MINE).level]).toEqual([known, false, 2]);
  expect(PetModule.ins.petList.some(({ petId }) => InstallationDataMgr.ins.getPetEnterInsVo(petId))).toBe(false);
});

test('the last seed is sown where the player pointed; crops ripen and are harvested', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const field = PlantModule.ins;
  const fruit = field.getFruitNum(4);
  await tapAndWait('PlantSoilItem#8/clickBox', 'PlantSeedItem#4');
  await game.until(() => field.getSoil(8)?.getState() === PlantSoilState.Planted, 'the crop');
  expect(field.getSoil(7)?.getState()).toBe(PlantSoilState.Plantable);
  await game.skip(5 * HOUR_MS);
  await game.pass(500);
  expect([field.getSoil(8)?.getCycle(), field.getSoil(8)?.getState()]).toEqual([
    PlantGrowthStage.Maturity,
    PlantSoilState.Harvestable,
  ]);
  game.tap('PlantSoilItem#8/clickBox');
  await game.until(() => field.getFruitNum(4) > fruit, 'the fruits');
  expect(field.getSoil(8)?.getState()).toBe(PlantSoilState.Plantable);
});

test('a tap right after the last seed of its kind sows no other one, and new seeds lie there at once', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const field = PlantModule.ins;
  const grown = () => [7, 8].map((index) => field.getSoil(index)?.getSeed()?.id);
  lose('2_62102_3');
  await tapAndWait('PlantSoilItem#7/clickBox');
  const seed = middleOnScreen(game.node('PlantSeedItem#2'));
  game.tapAt(seed);
  PlantHelper.ins.choose(field.getSoil(8));
  await game.until(() => grown()[0] === 2, 'the crop');
  await game.pass(100);
  game.tapAt(seed);
  await game.pass(1000);
  expect(grown()).toEqual([2, undefined]);
  gain('2_62102_1');
  await game.untilAnswered();
  await tapAndWait('PlantSeedItem#2');
  await game.until(() => grown()[1] === 2, 'the next crop');
});

test.each([
  ['house', `house_${MINE}_3/clickBox`, 'detailView/提升'],
  ['soil', 'PlantSoilItem#7/clickBox', 'PlantSeedItem#2'],
])('a double tap on a %s pays for nothing that comes up in its place', async (_, thing, button) => {
  await openAsVeteran(UiId.INSTALLATION);
  // After a new level the mine has furniture to be raised.
  InstallationNetCmd.ins.levelUp(house(MINE, 3), true);
  await game.pass(6000);
  await tapAndWait(thing);
  const place = middleOnScreen(game.node(button));
  await tapAndWait('closeBtn');
  await game.pass(500);
  // The valley is dragged until it lies there.
  const { camera } = InstallationUIMgr.ins.getMapView().cameraController;
  const { x, y } = middleOnScreen(game.node(thing));
  camera.node.pos(camera.node.x + (x - place.x) / camera.zoom, camera.node.y + (y - place.y) / camera.zoom);
  const owned = () => [CurrencyMgr.ins.deduceNumByCode(0), BagModule.ins.getItemNumByBaseID(62_102)];
  const before = owned();
  for (let taps = 0; taps < 2; taps++) {
    game.tapAt(place);
    await game.pass(150);
  }
  await game.pass(1000);
  expect([game.sees(button), owned()]).toEqual([true, before]);
});

test('one tap harvests every ripe soil, each by itself, and a long press explains a seed without sowing it', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const field = PlantModule.ins;
  const ripe = field.soilsIn(PlantSoilState.Harvestable);
  const fruits = () => ripe.map(({ index }) => field.getFruitNum(index));
  const before = fruits();
  const flights = vi.spyOn(CommonFlyEffect, 'Play');
  game.tap('PlantSoilItem#8/clickBox');
  // The first soil's answer comes late, and the others don't wait for it.
  game.player.world.cuts.push({ module: PlantModuleIdx.MODULE, command: PlantModuleIdx.HARVEST, at: 'late' });
  await game.tapWhenSeen('PlantScene/一键收获');
  await game.pass(1000);
  expect(field.soilsIn(PlantSoilState.Harvestable)).toHaveLength(1);
  await game.until(() => field.soilsIn(PlantSoilState.Harvestable).length === 0, 'the harvest');
  expect(ripe.length).toBeGreaterThan(1);
  expect(fruits().every((count, at) => count > (before[at] ?? 0))).toBe(true);
  expect(new Set(flights.mock.calls.map(([data]) => data.getList()[0]?.startX)).size).toBe(ripe.length);
  const tips = recordTips();
  game.tap('PlantScene/一键收获');
  expect(tips.toasts).toEqual(['没有可收获的作物']);

  const { x, y } = middleOnScreen(game.node('PlantSeedItem#2'));
  TouchInput.ins.start(x, y);
  game.ms(700);
  await game.untilSeen('PlantSeedTips');
  TouchInput.ins.end(x, y);
  await game.pass(300);
  expect([game.sees('PlantSeedTips'), field.getSoil(8)?.getState()]).toEqual([true, PlantSoilState.Plantable]);
});

test('a hand that finds the seeds open, but no soil chosen, leads to a soil first', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  void PlantNetCmd.ins.harvest([1, 2, 3]);
  PlantScene.openUI();
  await game.pass(1000);
  const template = { template: 'PlantGuide', param: '2,1000', plotId: 0 };
  GuideMgr.ins.check({ ...(GuideSettingLO.get(1) ?? expect.unreachable()), ...template });
  for (let taps = 0; taps < 2; taps++) {
    await game.untilSeen('GuideHandItem');
    game.tapAt(middleOnScreen(game.node('GuideHandItem')));
    await game.pass(700);
  }
  expect(PlantModule.ins.getSoil(1)?.getSeed()?.id).toBe(2);
});

test('a player who waits for an upgrade hears when it is done', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const tips = recordTips();
  InstallationSpeedUpQueueWin.openUI(house(8));
  await game.untilSeen('InstallationSpeedUpQueueWin');
  await game.skip(house(8).levelUpCdTime - game.player.world.now() + 500);
  await game.untilGone('InstallationSpeedUpQueueWin');
  expect(tips.toasts.filter((tip) => tip === '升级已完成')).toHaveLength(1);
});

test('gold for the rest of an upgrade falls with the minutes, and a hurried one is nearer wherever it is shown', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  await tapAndWait('stateBtn', 'TimeQueueStateItem#1/actionBtn', 'pickBtn');
  const price = () => Number(game.text('InstallationSpeedUpWin/finishItem'));
  const before = price();
  await game.skip(HOUR_MS / 12);
  await game.pass(1100);
  expect(before - price()).toBe(5);
  game.tap('InstallationSpeedUpWin/useBtn');
  await game.until(() => before - price() === 10, 'five minutes less');
  expect(game.text('mainView/waitTF')).toBe(game.text('InstallationSpeedUpWin/waitBar/timeTF'));
});

test('a crop takes no more items than its wait needs, also when minutes pass, and the window closes', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  gain({ type: 'ITEM', code: SAND_OF_AN_HOUR, amount: 100 });
  const owned = () => BagModule.ins.getItemNumByBaseID(SAND_OF_AN_HOUR);
  const left = () => Math.ceil(((PlantModule.ins.getSoil(5)?.ripeTime ?? 0) - game.player.world.now()) / HOUR_MS);
  const needed = left();
  await tapAndWait('PlantSoilItem#5/clickBox', 'SpeedUpChoice#2', 'picker/plusTenBtn');
  expect(game.text('picker/amountTF')).toBe(`${needed}/${needed}`);
  const before = owned();
  await game.skip(HOUR_MS);
  game.tap('SpeedUpPickWin/useBtn');
  await game.untilGone('SpeedUpPickWin');
  expect([before - owned(), left() <= 0]).toEqual([needed - 1, true]);
});

test('a visitor who has got his fruits stands behind those who wait, and quick taps serve nobody else', async () => {
  await game.login({ stages: ['veteran'] });
  const [first] = PlantModule.ins.getOrders();
  PlantExchangeWin.openUI();
  await game.untilSeen('PlantOrderItem#1/submitBtn');
  await game.pass(500);
  const button = middleOnScreen(game.node('PlantOrderItem#1/submitBtn'));
  // The second tap closes the rewards.
  for (let taps = 0; taps < 4; taps++) {
    game.tapAt(button);
    await game.pass(80);
  }
  await game.until(() => PlantModule.ins.getOrders().at(-1)?.orderId === first?.orderId, 'the last place');
  expect(PlantModule.ins.getOrders().filter(({ finish }) => finish)).toHaveLength(1);
});

test('the way from a fruit to its field leads out of the granary', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  PlantStoreWin.openUI();
  await tapAndWait('PlantStoreListItem/rewItem', 'RewardView/前往种植');
  expect([game.sees('PlantStoreWin'), game.sees('InstallationMainScene')]).toEqual([false, true]);
});

test('the privilege of the field brings more visitors on the very day', async () => {
  await game.login({ stages: ['veteran'] });
  const before = PlantModule.ins.getOrders().length;
  PlantPrivilegeWin.openUI();
  game.tap('PlantPrivilegeWin/buyBtn');
  await pay();
  await game.until(() => PlantModule.ins.getOrders().length === before + 2, 'two more visitors');
});

test('the privilege of the field is on sale again as soon as it is over', async () => {
  await game.login({ stages: ['veteran'] });
  PlantModule.ins.onInit({ privilegeTime: TimerMgr.time + 3000 });
  PrivilegeMgr.update(PlantModule.ins);
  PlantPrivilegeWin.openUI();
  await game.untilSeen('PlantPrivilegeWin/activeTF');
  await game.untilSeen('PlantPrivilegeWin/buyBtn');
});

test('batches are taken out while the rest goes on, and what is not smelted comes back', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  const furnace = FurnaceModule.ins;
  FurnaceAlchemyScene.openUI();
  await game.untilSeen('FurnaceAlchemyScene/collectBtn');
  expect([furnace.elixiSmeltState, furnace.canCollectAmount]).toEqual([SmeltState.RUNNING, 2]);
  game.tap('FurnaceAlchemyScene/collectBtn');
  await game.closeRewards();
  expect([furnace.canCollectAmount, furnace.records.length]).toEqual([0, 3]);
  const herbs = PlantModule.ins.getFruitNum(2);
  await tapAndWait('FurnaceAlchemyScene/cancelBtn', 'ConfirmWin/确定');
  await game.closeRewards();
  expect([furnace.elixiSmeltState, PlantModule.ins.getFruitNum(2) - herbs]).toEqual([SmeltState.IDLE, 15]);
  expect(game.player.stateOf(tasks).totals.SMELT).toBe(2);
});

test('a reconnection leaves the player what he is about to smelt, and not what he has just taken out', async () => {
  await openAsVeteran(UiId.INSTALLATION, 'coldFurnace');
  FurnaceAlchemyScene.openUI();
  await tapAndWait('formulaBtn', 'FurnaceChooseAlchemyWin/sureBtn', 'refineView/picker/plusBtn');
  const amount = game.text('refineView/picker/amountTF');
  const { loginCount } = ModuleMgr.ins;
  game.player.line?.cut();
  await game.until(() => ModuleMgr.ins.loginCount > loginCount, 'the reconnection');
  await game.pass(1000);
  expect([amount, game.text('refineView/picker/amountTF')]).toEqual([expect.stringMatching(/^2/), amount]);

  await tapAndWait('refineView/smeltBtn');
  await game.skip(24 * HOUR_MS);
  game.player.world.cuts.push({ module: FurnaceModuleIdx.MODULE, command: FurnaceModuleIdx.COLLECT, at: 'reply' });
  await tapAndWait('refiningView/collectBtn');
  await game.untilSeen('mainView/formulaBtn');
});

test('the stars of the companions who tend the fire add to what comes out of it', async () => {
  await game.login({ stages: ['veteran'] });
  const free = PetModule.ins.petList.find(
    ({ petId, stageLv }) => stageLv > 5 && !InstallationDataMgr.ins.getPetEnterInsVo(petId),
  );
  InstallationNetCmd.ins.enter(house(FURNACE), { 0: free?.petId ?? 0 });
  await game.until(() => house(FURNACE).staff.enterPetInfos().length > 0, 'somebody at the fire');
  const elixirs = () => FurnaceModule.ins.currentElixirLo?.produceReward?.item1st?.parser?.getTotalNum() ?? 0;
  const before = elixirs();
  FurnaceNetCmd.ins.collect();
  await game.until(() => elixirs() > before, 'the elixirs');
  // Two batches yield six, and a tenth more.
  expect([house(FURNACE).staff.curStageLo()?.per, elixirs() - before]).toEqual([0.1, 7]);
});

test('a fire that went out while the player was away keeps its elixirs for him', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(5 * HOUR_MS);
  await game.pass(500);
  expect([FurnaceModule.ins.elixiSmeltState, FurnaceModule.ins.canCollectAmount]).toEqual([SmeltState.DONE, 5]);
});

test('a batch that was begun before the furnace was raised ends when the server says', async () => {
  await game.login({ stages: ['veteran'] });
  const furnace = FurnaceModule.ins;
  const batchMs = furnace.singleSmeltTime;
  const singleEndTime = TimerMgr.time + 1.2 * batchMs;
  const run = { elixirId: 4, amount: 3, installationLv: 8, finishAmount: 0, collectAmount: 0 };
  furnace.updateElixiSmeltInfo({ ...run, singleEndTime, finishTime: singleEndTime + 2 * batchMs });
  expect(furnace.elixiSmeltInfo?.singleEndTime).toBeCloseTo(singleEndTime);
});

test('whatever furniture comes with a level of a building, none of it has been raised before', async () => {
  await game.login({ stages: ['veteran'] });
  const progressAt = (level: number) => {
    InstallationModule.ins.onInit({ installationVos: [{ id: 11, baseId: HALL, index: 1, level }] });
    return house(HALL).furnishing.progress;
  };
  expect(progressAt(1)).toEqual({ value: 0, total: 60 });
  expect(progressAt(3).total).toBe(120);
  expect(
    house(HALL)
      .furnishing.showFurnitureLos()
      .map((piece) => house(HALL).furnishing.rangeOf(piece)?.preLevel),
  ).toEqual([5, 5, 1]);
});

test('a fruit that is missing leads to its seed and to the field', async () => {
  await openAsVeteran(UiId.INSTALLATION);
  new CostSO({ type: RewardType.PLANT_FRUIT.name, code: 4, amount: 1e6 }).isEnough(true);
  await tapAndWait('GainWayWin/购买种子');
  await game.untilSeen('老山参种子');
});

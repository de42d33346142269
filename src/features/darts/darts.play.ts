import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { LotteryEnterScene } from '#features/lottery/recruit/hub/LotteryEnterScene';
import { MallNetCmd } from '#features/mall/MallNetCmd';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { BagModule } from '#model/bag/BagModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { DartsModuleIdx as Idx } from '#net/protocol/DartsModuleIdx';
import { battleReport } from '#sandbox/battles/battleReport';
import { playerFighter } from '#sandbox/battles/playerFighter';
import darts from '#sandbox/features/darts';
import { battleSkillOf, TICKET } from '#sandbox/tables/darts/weapons';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { isHandOn } from '#test/driver/isHandOn';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, lose, reachLevel } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { SpineComponent } from '#ui/spine/SpineComponent';
import { DartsHelper } from './DartsHelper';
import { DartsModule } from './DartsModule';
import { DartsNetCmd } from './DartsNetCmd';
import { DartsStateMgr } from './DartsStateMgr';
import { DartsDetailWin } from './detail/DartsDetailWin';

const NEW = 'DartsGetNewScene';
const DRAWN = 'DartsGetRewardScene';

const model = () => DartsModule.ins;
const server = () => game.player.stateOf(darts);
const rowsOf = (...ids: number[]) => ids.flatMap((id) => DartsConfigLO.get(id) ?? []);

async function expectHand(template: string, path: string): Promise<void> {
  const row = GuideSettingLO.getMultiOne(['template'], ['DartsWearGuide']);
  GuideMgr.ins.check(Object.create(row ?? null, { template: { value: template } }));
  await game.until(() => isHandOn(path), `the hand on ${path}`);
}

test('a player who owns nothing is led to the forge, buys the missing items once, and meets the new ones', async () => {
  await openAsVeteran(UiId.WEAPON, 'noDarts');
  await tapAndWait('goLotteryBtn', 'DartsLotteryView/rightBtn');
  expect(game.markup('NoRemindConfirmWin/descHtml')).toMatch(/x420.*淬火玄铁x7/);
  await tapAndWait('NoRemindConfirmWin/sureBtn');
  await game.untilSeen(NEW);
  const first = server().dartsVos[0]?.baseId ?? 0;
  await tapAndWait(`${NEW}/closeBtn`);
  expect(model().IsNewDarts(first)).toBe(false);
  expect([server().draws, BagModule.ins.getItemNumByBaseID(TICKET)]).toEqual([35, 0]);
  expect(model().weapons.map(({ code }) => code)).toEqual(server().dartsVos.map(({ baseId }) => baseId));
  expect(game.sees('LotteryEnterScene/maskNode')).toBe(false);
});

test('two taps draw once, a tap skips the reveal, and a draw is shown though its scene was closed', async () => {
  await openAsVeteran(UiId.WEAPON_LOTTERY);
  await game.untilSeen('DartsLotteryView');
  const { fight } = PlayerModule.ins;
  await game.until(() => game.node('roleSpine').getComponent(SpineComponent)?.isReady === true, 'the forge');
  game.tap('DartsLotteryView/leftBtn');
  const { x, y } = middleOnScreen(game.node('DartsLotteryView/rightBtn'));
  TouchInput.ins.start(x, y);
  await game.until(() => !!model().GetDartsData(12), 'the new weapon');
  game.ms(400);
  TouchInput.ins.end(x, y);
  game.frames(3);
  expect([game.sees(DRAWN), PlayerModule.ins.fight]).toEqual([false, fight]);
  await game.untilSeen(DRAWN);
  expect(server().draws).toBe(15);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  game.frames(2);
  game.tap(`${DRAWN}/closeBtn`);
  game.ms(300);
  game.tap(`${DRAWN}/leftBtn`);
  game.tap(`${DRAWN}/hintTF`);
  await game.pass(300);
  expect([server().draws, game.sees(DRAWN)]).toEqual([30, true]);
});

test('two quick taps show the rewards sooner, and pay for no others', async () => {
  await openAsVeteran(UiId.WEAPON_LOTTERY);
  gain(`2_${TICKET}_100`);
  game.tap('DartsLotteryView/leftBtn');
  await game.untilSeen(DRAWN);
  game.frames(2);
  game.tap(`${DRAWN}/closeBtn`);
  game.ms(300);
  const again = middleOnScreen(game.node(`${DRAWN}/leftBtn`));
  game.tap(`${DRAWN}/leftBtn`);
  await game.untilGone(`${DRAWN}/leftBtn`);
  await game.pass(300);
  game.tapAt(again);
  game.ms(100);
  game.tapAt(again);
  await game.pass(WAY_MS + 50);
  expect([server().draws, game.sees(`${DRAWN}/leftBtn`)]).toEqual([30, true]);
});

test.for([
  ['the forge has no animation', () => game.node('roleSpine').getComponent(SpineComponent)?.initByUrl('')],
  ['the hub was closed before the reply', () => LotteryEnterScene.closeUI()],
] as const)('a paid draw is shown, and no mask stays, though %s', async ([, disturb]) => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.WEAPON_LOTTERY);
  await game.untilSeen('DartsLotteryView');
  game.tap('DartsLotteryView/leftBtn');
  await disturb();
  await game.untilSeen(DRAWN);
  game.frames(2);
  expect(game.sees('LotteryEnterScene/maskNode')).toBe(false);
});

test('the rates open on the level of the forge, and the arrows lead to the others', async () => {
  await game.login({ stages: ['veteran', 'dartsLotteryTop'] });
  await game.open(UiId.WEAPON_LOTTERY);
  await tapAndWait('DartsLotteryView/clickBox');
  const shown = () => [game.text('DartsLotteryRateWin/levelTF'), game.sees('DartsLotteryRateWin/rightBtn')];
  const { level } = server().lotteryInfoVo;
  expect(shown()).toEqual([`${level}`, false]);
  await tapAndWait('DartsLotteryRateWin/leftBtn');
  expect(shown()).toEqual([`${level - 1}`, true]);
});

test('a lost reply blocks the draw only for a while', async () => {
  await game.login({ stages: ['veteran'] });
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.LOTTERY, at: 'reply' });
  DartsNetCmd.ins.lottery(15);
  expect(DartsNetCmd.ins.isDrawing).toBe(true);
  await game.until(() => !DartsNetCmd.ins.isDrawing, 'the lock to open');
});

test('without draw items and money the whole price is shown, and nothing is bought or drawn', async () => {
  await game.login({ stages: ['veteran', 'noDarts'] });
  lose(`2_${TICKET}_3,0_1_${CurrencyMgr.ins.goldAll}`);
  await game.pass(WAY_MS + 50);
  await game.open(UiId.WEAPON_LOTTERY);
  const buy = vi.spyOn(MallNetCmd.ins, 'buyExchange');
  await game.untilSeen('rightBtn/costBuy');
  expect([game.sees('rightBtn/costItem'), game.text('rightBtn/costBuy/amountTF')]).toEqual([false, '600']);
  await tapAndWait('DartsLotteryView/rightBtn');
  expect([game.sees('NoRemindConfirmWin'), buy.mock.calls, server().draws]).toEqual([false, [], 0]);
});

test('a reconnection ends the choice of a slot, whose tap would now empty it', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配', 'oneKeyWearBtn', 'itemList/DartsDeployItem#7');
  await game.untilSeen('standBox');
  game.player.line?.cut();
  await game.untilGone('standBox');
});

test('a long press describes a weapon and leaves the slots alone; the tip guides point at their buttons', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配');
  await expectHand('DartsWearBackGuide', 'presetBtn');
  GuideMgr.ins.clearCurrGuide();
  game.hold('itemList/DartsDeployItem#7', 1000);
  await game.untilSeen('DartsDetailWin');
  await game.pass(500);
  expect(server().dartsIds).toEqual({ 1: 13 });
  await expectHand('DartsRefineBackGuide', 'DartsDetailWin/skillBtn');
});

test('a level is paid once, raises the attack, and the timing moves the trigger rate', async () => {
  await openAsVeteran(UiId.WEAPON);
  const { attack } = AttributeMgr.ins;
  game.tap('upgradeBtn');
  game.tap('upgradeBtn');
  await game.untilSeen('DartsRefineItem');
  expect(game.markup('levelHtml')).toMatch(/^5 .*> 6/);
  expect([model().GetDartsFragmentAmount(13), server().dartsFragment[13]]).toEqual([15, 15]);
  expect(AttributeMgr.ins.attack).toBeGreaterThan(attack);
  await tapAndWait('DartsRefineResultScene/hintTF');
  await game.untilGone('DartsRefineResultScene');

  expect(game.text('hitTF')).toBe('触发几率：31%');
  await tapAndWait('menu/selectBtn', '目标受控');
  expect(game.text('hitTF')).toBe('触发几率：84%');
});

test('the preview plays a battle and returns to the weapon', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('DartsSeikoView/leftBtn');
  const name = game.text('DartsSeikoView/fragmentTF');
  await tapAndWait('battlePreBtn');
  await tapAndWait('BattleSpineResultWin/点击任意处继续');
  await game.untilSeen('DartsSeikoView');
  expect(game.text('DartsSeikoView/fragmentTF')).toBe(name);
});

test('the handbook describes a weapon that is lacking, and one key spends the fragments of all', async () => {
  await openAsVeteran(UiId.WEAPON, 'noDarts');
  const toast = vi.spyOn(App.tips, 'toast');
  await tapAndWait('tabPanel/图鉴', 'DartsHandBookRewItem#1', 'DartsUnLockDetailWin/selectMaskBox');
  expect(toast).toHaveBeenLastCalledWith('暗器还未获取');
  await tapAndWait('DartsUnLockDetailWin/closeBtn');

  gain('1003_1_1,1003_2_1,1004_1_20,1004_2_20');
  await game.until(() => model().canUpgradeAny(), 'the fragments');
  await tapAndWait('DartsHandBookView/oneKeyBtn');
  await game.untilSeen('DartsRefineItem#2');
  expect(model().weapons.map(({ level }) => level)).toEqual(server().dartsVos.map(({ level }) => level));
  expect([model().canUpgradeAny(), isLit(RedPointId.DARTS_HANDBOOK)]).toEqual([false, false]);
});

test('a reconnection drops no timing that is being chosen', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配', 'oneKeyWearBtn', 'presetBtn', 'DartsPresetSlotItem#3/selectBtn', '自身重伤');
  const weapon = model().GetDartsData(3);
  game.player.world.cutLines();
  await game.until(() => ![weapon, undefined].includes(model().GetDartsData(3)), 'the reconnection');
  await tapAndWait('saveBtn');
  expect(model().GetDartsData(3)?.presetId).toBe(4);
});

test('the best weapons fill the slots, a further one takes the slot that is chosen, and timings are saved', async () => {
  await openAsVeteran(UiId.WEAPON);
  const toast = vi.spyOn(App.tips, 'toast');
  await tapAndWait('tabPanel/装配', 'oneKeyWearBtn');
  expect(server().dartsIds).toEqual({ 1: 13, 2: 14, 3: 3 });

  await tapAndWait('itemList/DartsDeployItem#7', 'DartsDeploySlotItem#4');
  expect(toast).toHaveBeenLastCalledWith('135级开启');
  await tapAndWait('DartsDeploySlotItem#2');
  expect([server().dartsIds[2], game.sees('standBox')]).toEqual([10, false]);
  await tapAndWait('DartsDeploySlotItem#1');
  expect(server().dartsIds).toEqual({ 2: 10, 3: 3 });

  await tapAndWait('presetBtn');
  game.tap('saveBtn');
  // Chosen before the answer to the first save, so it has still to be saved.
  game.tap('DartsPresetSlotItem#3/selectBtn');
  game.tap('自身重伤');
  await game.pass(2 * WAY_MS + 500);
  await tapAndWait('saveBtn');
  await game.untilGone('DartsPresetWin');
  expect([10, 3].map((id) => model().GetDartsData(id)?.presetId)).toEqual([1, 4]);
});

test('a late answer leaves the next weapon waiting for its slot', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配', 'oneKeyWearBtn', 'itemList/DartsDeployItem#7');
  game.tap('DartsDeploySlotItem#2');
  DartsStateMgr.ins.ReleaseCache();
  for (const next of model().weapons.filter(({ code }) => code === 11)) DartsStateMgr.ins.takeOnHandler(next);
  await game.pass(WAY_MS + 50);
  expect([server().dartsIds[2], game.sees('standBox')]).toEqual([10, true]);
});

test('a slot opens in the open window when the player reaches its level', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配');
  expect(game.sees('DartsDeploySlotItem#4/lockBox')).toBe(true);
  reachLevel(135);
  await game.untilGone('DartsDeploySlotItem#4/lockBox');
});

test('the timings follow slots that change while their window is already open', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配', 'presetBtn');
  expect(game.sees('DartsPresetSlotItem#2/menu')).toBe(false);
  DartsNetCmd.ins.deploy({ 2: 13 });
  await game.untilSeen('DartsPresetSlotItem#2/menu');
});

test.for([
  ['takes it off beside others', { 1: 13, 2: 1 }, { 1: 13 }],
  ['takes a free slot beside two others', { 1: 13, 3: 2 }, { 1: 13, 2: 1, 3: 2 }],
  ['replaces the only other where that stands', { 3: 13 }, { 3: 1 }],
  ['changes nothing when all slots are taken', { 1: 13, 2: 3, 3: 2 }, { 1: 13, 2: 3, 3: 2 }],
] as const)('the wear button %s', async ([, before, after]) => {
  await game.login({ stages: ['veteran'] });
  DartsNetCmd.ins.deploy(before);
  DartsDetailWin.openUI(DartsConfigLO.get(1));
  await game.pass(500);
  await tapAndWait('wearBtn');
  if (game.sees('ConfirmWin')) await tapAndWait('ConfirmWin/sureBtn');
  expect([server().dartsIds, DartsStateMgr.ins.waiting]).toEqual([after, undefined]);
});

test('one press makes every complete weapon, each once, and celebrates them in turn', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配');
  const { x, y } = middleOnScreen(game.node('itemList/DartsDeployItem#9'));
  game.tapAt({ x, y });
  TouchInput.ins.start(x, y);
  await game.until(() => !!model().GetDartsData(9), 'the weapon');
  TouchInput.ins.end(x, y);
  await game.pass(WAY_MS + 50);
  expect(server().dartsIds).toEqual({ 1: 13 });
  const names: string[] = [];
  while (names.length < 2) {
    await game.untilSeen(NEW);
    game.frames(2);
    names.push(game.text(`${NEW}/nameTF#1`));
    game.tap(`${NEW}/closeBtn`);
    await game.untilGone(NEW);
  }
  await game.untilGone('DartsGetRewardEmptyScene');
  expect(names.sort()).toEqual(['流星绳镖', '霹雳雷珠'].sort());
  expect([9, 12].map((id) => model().GetDartsFragmentAmount(id))).toEqual([0, 3]);
});

test('a new weapon in a list of rewards is celebrated over that list', async () => {
  await game.login({ stages: ['veteran'] });
  const rewards = gain('1003_16_1');
  await game.until(() => model().IsNewDarts(16), 'the weapon');
  RewardListScene.openTips(rewards);
  await tapAndWait(`${NEW}/closeBtn`);
  await game.untilSeen('RewardListScene/hintTF');
});

test('a combination takes its fragments whether it succeeds or fails', async () => {
  await openAsVeteran(UiId.WEAPON);
  const toast = vi.spyOn(App.tips, 'toast');
  expect(isLit(RedPointId.DARTS_COMPOSITE)).toBe(true);
  await tapAndWait('tabPanel/合成', 'DartsCompositeItem#1', 'compositeBtn');
  expect([toast.mock.lastCall?.[0], game.text('rateTF')]).toEqual(['请先选择合成的暗器碎片', '成功率：90%']);
  await tapAndWait('oneKeyBtn', 'compositeBtn');
  await tapAndWait('DartsCompositeResultScene/hintTF');
  // Of ten at 90%, the eighth is the one that fails.
  server().combinations = 7;
  await tapAndWait('oneKeyBtn', 'compositeBtn');
  expect(toast).toHaveBeenLastCalledWith('合成失败');
  expect([1, 4].map((id) => model().GetDartsFragmentAmount(id))).toEqual([14, 6]);
  expect(isLit(RedPointId.DARTS_COMPOSITE)).toBe(false);
});

test('one key passes over a quality that has too few fragments, and chooses none when all have', async () => {
  await game.login({ stages: ['veteran'] });
  const state = DartsStateMgr.ins;
  state.onOneKeyPutInComposite(rowsOf(2, 6));
  expect(state.CompositeQuality).toBeUndefined();
  state.onOneKeyPutInComposite(rowsOf(3, 8, 6));
  expect([0, 1].map((index) => state.GetComposite(index)?.id)).toEqual([8, undefined]);
});

test('sparse login data: a slot with a weapon that is not owned is empty, and levels stop at the last row', async () => {
  await game.login({ stages: ['veteran'] });
  const dartsVos = [
    { baseId: 1, level: 18 },
    { baseId: 3, level: 25 },
    { baseId: 99, level: 1 },
  ];
  model().onInit({ dartsVos, dartsIds: { 1: 13 } });
  model().writeReward({ type: 'DARTS_FRAGMENT', code: 1, amount: 999 });
  expect([model().defaultSelectConfigId(), model().GetEmptySlot()?.id, model().HasQuality(5)]).toEqual([3, 1, false]);
  expect(model().weapons.map((weapon) => [weapon.levelLo?.level, weapon.GetCanUpgradeLevel()])).toEqual([
    [18, 2],
    [20, 0],
  ]);
  expect([0.57, Math.fround(0.57), 0.1665].map(DartsHelper.wholePercent)).toEqual(['57%', '57%', '16%']);
});

test('a deployed weapon strikes in battle', async () => {
  await game.login({ stages: ['veteran'] });
  const [attacker, defender] = [playerFighter(game.player), playerFighter(game.player)];
  const { battleInitInfo: _lineups, ...records } = battleReport(game.player.world, {
    type: 'TEST',
    attacker,
    defender,
  });
  expect(JSON.stringify(records)).toContain(battleSkillOf(13, 2));
});

test('a tip guide reports its task when its window opens', async () => {
  await openAsVeteran(UiId.WEAPON);
  await tapAndWait('tabPanel/装配');
  await expectHand('DartsWearBackGuide', 'presetBtn');
  const report = vi.spyOn(GuideTaskModel.ins, 'submitTask');
  await tapAndWait('presetBtn');
  expect(report).toHaveBeenCalled();
});

test.for([
  ['DartsRefineGuide', UiId.WEAPON, 'upgradeBtn'],
  ['DartsWearGuide', UiId.WEAPON, 'deployBtn'],
  ['DartsLotteryGuide', UiId.WEAPON_LOTTERY, 'DartsLotteryView/rightBtn'],
  ['DartsLotteryBackGuide', UiId.WEAPON_LOTTERY, 'DartsLotteryView/clickBox'],
] as const)('%s points at its button', async ([template, uiId, path]) => {
  await game.login({ stages: ['veteran'] });
  await game.open(uiId);
  await game.pass(500);
  await expectHand(template, path);
});

test('the hand steps on to a weapon that can be raised', async () => {
  await game.login({ stages: ['veteran'] });
  server().dartsFragment[13] = 0;
  game.player.world.cutLines();
  await game.until(() => model().GetDartsFragmentAmount(13) === 0, 'the new login data');
  await game.open(UiId.WEAPON);
  await expectHand('DartsRefineGuide', 'DartsSeikoView/rightBtn');
  for (let steps = 0; steps < 12 && !isHandOn('DartsSeikoView/upgradeBtn'); steps++) {
    await tapAndWait('DartsSeikoView/rightBtn');
  }
  expect(isHandOn('DartsSeikoView/upgradeBtn')).toBe(true);
});

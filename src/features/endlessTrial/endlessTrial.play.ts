import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { DAY_MS } from '#framework/core/durations';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { BattleModuleIdx as Battle } from '#net/protocol/BattleModuleIdx';
import { EndlessModuleIdx as Idx } from '#net/protocol/EndlessModuleIdx';
import endlessTrial from '#sandbox/features/endlessTrial';
import tasks from '#sandbox/features/task';
import { world } from '#sandbox/game/acceptPlayer';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { EndlessModule } from './EndlessModule';
import { EndlessMsg } from './EndlessMsg';
import { nextReset } from './tiers';

const MAIN_BUTTON = 'DemonTowerEnterScene/challengeBtn';
const held = () => Object.keys(EndlessModule.ins.info.cellMap).length;

async function open(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await game.open('ENDLESS');
  await game.pass(1000);
}

async function seeOffer(choicesLeft: number): Promise<void> {
  await game.untilSeen(`剩余可选次数:${choicesLeft}`);
  await game.until(() => game.sees('DemonTowerAdditionItem1'), 'the offer');
  await game.pass(600);
}

test('the quick challenge pays and lets the player choose buffs; the next morning all begins anew', async () => {
  await open();
  expect(game.text(MAIN_BUTTON)).toBe('快速挑战');
  game.tap(MAIN_BUTTON);
  await game.closeRewards();
  expect(game.player.stateOf(tasks).totals['ENDLESS_ATTACK']).toBe(1);
  expect(game.text(MAIN_BUTTON)).toBe('选择加成');
  game.tap(MAIN_BUTTON);
  for (const left of [3, 2]) {
    await seeOffer(left);
    game.tap('DemonTowerAdditionItem1#2');
    game.tap('DemonTowerAddidtionWin/sureBtn');
    // Of two quick taps the second would take the next offer unseen.
    await game.pass(150);
    game.tap('DemonTowerAddidtionWin/sureBtn');
    await game.pass(500);
  }
  await seeOffer(1);
  expect(held()).toBe(2);
  game.tap('DemonTowerAddidtionWin/cancelBtn');
  await game.pass(500);
  game.tap('NoRemindConfirmWin/sureBtn');
  await game.untilGone('DemonTowerAddidtionWin');
  expect([game.text(MAIN_BUTTON), game.text('DemonTowerEnterScene/titleTF')]).toEqual(['继续挑战', '第4层第8关']);

  await game.skip(DAY_MS);
  await game.pass(1000);
  expect([game.text(MAIN_BUTTON), held()]).toEqual(['快速挑战', 0]);
});

test('a buff for full cells takes the place of another', async () => {
  await open('endlessFull');
  game.tap(MAIN_BUTTON);
  await game.untilSeen('DemonTowerAdditionItem1');
  await game.pass(600);
  game.tap('DemonTowerAddidtionWin/sureBtn');
  await game.untilSeen('DemonTowerBuffDiscardWin');
  await game.pass(400);
  game.tap('DemonTowerBuffDiscardWin/DemonTowerBuffCellItem#2');
  game.tap('DemonTowerBuffDiscardWin/sureBtn');
  await game.untilGone('DemonTowerBuffDiscardWin');
  await game.pass(500);
  expect(Object.values(EndlessModule.ins.info.cellMap).map(({ buffId }) => buffId)).toEqual([7, 1, 8, 5]);
});

test('by the preset the climb goes on over the end of a layer, and nothing is offered twice', async () => {
  await open('endlessClimb');
  game.tap('DemonTowerEnterScene/presetBtn');
  await game.untilSeen('DemonTowerPresetWin');
  await game.pass(400);
  game.tap('DemonTowerPresetWin/启用偏好');
  await game.pass(600);
  game.tap(MAIN_BUTTON);
  await game.until(() => EndlessModule.ins.maxTierId === 40, 'the victory that ends the layer');
  expect([held(), EndlessModule.ins.buffs.isPending]).toEqual([4, false]);
  await game.untilSeen('RoundBattleUIRoom');
});

test('the choice by preset raises what is preferred, and gives nothing of it away', async () => {
  await open('endlessFull');
  for (const [index, buffId] of [7, 6, 8, 5].entries()) EndlessModule.ins.preset.choose(index + 1, buffId);
  await tapAndWait('DemonTowerEnterScene/presetBtn', 'DemonTowerPresetWin/启用偏好');
  expect(EndlessModule.ins.buffs.isPending).toBe(false);
  const buffs = Object.values(EndlessModule.ins.info.cellMap).map(({ buffId, buffLv }) => [buffId, buffLv]);
  expect(buffs).toEqual([
    [7, 2],
    [6, 1],
    [8, 1],
    [5, 1],
  ]);
});

test('of two quick taps on the choice by preset the second begins no fight', async () => {
  await open();
  await tapAndWait('DemonTowerEnterScene/presetBtn', 'DemonTowerPresetWin/启用偏好', MAIN_BUTTON);
  await game.closeRewards();
  await game.pass(500);
  const button = middleOnScreen(game.node(MAIN_BUTTON));
  game.tapAt(button);
  await game.until(() => !EndlessModule.ins.buffs.isPending, 'the choice');
  game.tapAt(button);
  await game.pass(1000);
  expect([BattleRoomMgr.ins.isFighting, game.text(MAIN_BUTTON)]).toEqual([false, '继续挑战']);
});

test('buffs that are still on their way can’t be given up', async () => {
  await open();
  await tapAndWait(MAIN_BUTTON);
  await game.closeRewards();
  game.tap(MAIN_BUTTON);
  await seeOffer(3);
  world.cuts.push({ module: Idx.MODULE, command: Idx.GET_SELECT_BUFFS, at: 'late' });
  const giveUp = 'DemonTowerAddidtionWin/cancelBtn';
  await tapAndWait(giveUp, 'NoRemindConfirmWin/sureBtn', giveUp);
  expect([EndlessModule.ins.buffs.choicesLeft, game.sees('NoRemindConfirmWin')]).toEqual([2, false]);
});

test('a buff that was picked outlasts a reconnection', async () => {
  await open('endlessFull');
  await tapAndWait(MAIN_BUTTON, 'DemonTowerAdditionItem1#3');
  const picked = game.text('DemonTowerAddidtionWin/typeTF');
  const { info } = EndlessModule.ins;
  game.player.line?.cut();
  await game.until(() => EndlessModule.ins.info !== info, 'the new login');
  await game.pass(1000);
  expect(game.text('DemonTowerAddidtionWin/typeTF')).toBe(picked);
});

test.each([
  ['where buffs are to be chosen', 40, undefined],
  ['with a refusal', 39, 'refusal'],
  ['with a lost reply', 39, 'reply'],
] as const)('a series in the background ends %s, and its summary tells so', async (_, reached, cutAt) => {
  await open('endlessClimb');
  game.tap(MAIN_BUTTON);
  await game.untilSeen('RoundBattleUIRoom');
  BattleRoomMgr.ins.hide('ENDLESS');
  if (cutAt) world.cuts.push({ module: Idx.MODULE, command: Idx.CHALLENGE, at: cutAt });
  await game.untilSeen('AutoBattleResultWin');
  expect([EndlessModule.ins.maxTierId, EndlessModule.ins.buffs.isPending]).toEqual([reached, reached === 40]);
});

test('a victory whose verdict is late leads on, also when the server refuses to tell of an offer', async () => {
  await open('endlessClimb');
  const { maxTierId } = EndlessModule.ins;
  world.cuts.push({ module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, at: 'late' });
  world.cuts.push({ module: Idx.MODULE, command: Idx.GET_SELECT_BUFFS, at: 'refusal' });
  game.tap(MAIN_BUTTON);
  await game.tapWhenSeen('BattleVictoryScene/timeTF');
  await game.untilGone('BattleVictoryScene');
  await game.pass(500);
  expect([EndlessModule.ins.maxTierId, game.text(MAIN_BUTTON)]).toEqual([maxTierId + 1, '继续挑战']);
});

test('a series whose verdicts are late goes on to the end of the layer, and what that offers can be taken', async () => {
  await open('endlessClimb');
  const late = { module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, at: 'late' } as const;
  world.cuts.push(late, late);
  game.tap(MAIN_BUTTON);
  await game.untilSeen('RoundBattleUIRoom');
  BattleRoomMgr.ins.hide('ENDLESS');
  await game.tapWhenSeen('AutoBattleResultWin/sureBtn');
  await game.untilGone('AutoBattleResultWin');
  expect([EndlessModule.ins.maxTierId, game.text(MAIN_BUTTON), held()]).toEqual([40, '选择加成', 3]);
  game.tap(MAIN_BUTTON);
  await game.untilSeen('DemonTowerAdditionItem1');
  await game.pass(600);
  game.tap('DemonTowerAddidtionWin/sureBtn');
  await game.untilGone('DemonTowerAddidtionWin');
  expect([held(), game.text(MAIN_BUTTON)]).toEqual([4, '继续挑战']);
  expect(game.player.stateOf(endlessTrial).cellMap).toEqual(EndlessModule.ins.info.cellMap);
});

test('the hand leads from the main screen to the next tier', async () => {
  await game.login({ stages: ['veteran', 'endlessClimb'] });
  await game.pass(1000);
  await followGuide('EndlessGuide', 'gameplayBtn', 'GameplayListScene/itemFour', MAIN_BUTTON);
  await game.untilSeen('RoundBattleUIRoom');
});

test('a victory after five o’clock ends the climb of yesterday', async () => {
  await open('endlessClimb');
  game.tap(MAIN_BUTTON);
  await game.untilSeen('RoundBattleUIRoom');
  await game.skip(DAY_MS);
  await game.untilSeen('BattleVictoryScene');
  await game.pass(1000);
  expect(game.sees('BattleVictoryScene/nextBtn')).toBe(false);
  game.tap('BattleVictoryScene/timeTF');
  await game.untilGone('BattleVictoryScene');
  expect([EndlessModule.ins.maxTierId, game.text(MAIN_BUTTON)]).toEqual([0, '快速挑战']);
});

test('the countdown to the next tier ends with the climb, and the quick challenge is still there', async () => {
  await open('endlessClimb');
  game.tap(MAIN_BUTTON);
  await game.untilSeen('BattleVictoryScene/倒计时：4');
  await game.skip(nextReset() - game.player.world.now());
  await game.pass(1000);
  expect([game.sees('BattleVictoryScene'), game.sees('BattleVictoryScene/nextBtn')]).toEqual([true, false]);
  await game.untilGone('BattleVictoryScene');
  await game.pass(3000);
  expect([BattleRoomMgr.ins.isFighting, game.text(MAIN_BUTTON)]).toEqual([false, '快速挑战']);
});

test('a challenge that is overtaken by five o’clock is not fought', async () => {
  await open('endlessClimb');
  await game.skip(nextReset() - game.player.world.now() - 1000);
  game.tap(MAIN_BUTTON);
  world.passTime(2000);
  await game.pass(3000);
  expect([BattleRoomMgr.ins.isFighting, game.text(MAIN_BUTTON)]).toEqual([false, '快速挑战']);
});

test('a quick challenge that reaches the server after five o’clock is that of the new climb', async () => {
  await open();
  await game.skip(nextReset() - game.player.world.now() - 1000);
  world.passTime(2000);
  game.tap(MAIN_BUTTON);
  await game.closeRewards();
  expect(game.text(MAIN_BUTTON)).toBe('选择加成');
});

test('a series in the background ends with the climb, and its summary tells how far that came', async () => {
  await open();
  for (const info of [EndlessModule.ins.info, game.player.stateOf(endlessTrial)])
    Object.assign(info, { historyTierId: 3, maxTierId: 3 });
  EndlessModule.ins.updateModel(EndlessMsg.ENDLESS_TIER_UPDATE);
  await game.pass(100);
  game.tap(MAIN_BUTTON);
  await game.untilSeen('RoundBattleUIRoom');
  BattleRoomMgr.ins.hide('ENDLESS');
  await game.skip(nextReset() - game.player.world.now());
  await game.untilSeen('AutoBattleResultWin');
  await game.pass(500);
  expect([game.text('AutoBattleResultWin/titleTF'), EndlessModule.ins.maxTierId]).toEqual(['第1层第4关', 0]);
});

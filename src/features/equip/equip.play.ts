import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import { EquipModuleIdx as Idx } from '#net/protocol/EquipModuleIdx';
import equip, { dropGear, giveGear, type Wish } from '#sandbox/features/equip';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { upTo } from '#test/upTo';
import { EquipDecomposeSettingMgr } from './decompose/EquipDecomposeSettingMgr';
import { EquipModule } from './EquipModule';
import { EquipOperateType } from './EquipOperateType';
import { EquipWearReplaceScene } from './view/EquipWearReplaceScene';

const OFFER = 'EquipWearReplaceScene/replaceView';
const pending = () => EquipModule.ins.newEquips.map(({ id }) => id);
const pendingOnServer = () => game.player.stateOf(equip).curEquipInfos.map(({ id }) => id);

function drop(wish: Partial<Wish>, source = ''): number {
  const [record] = giveGear(game.player, { type: 1, quality: 1, level: 10, ...wish });
  if (record) RewardModel.ins.inPack({ ...record, source });
  return game.player.stateOf(equip).lastId;
}

async function decide(button: string): Promise<void> {
  await game.untilSeen(`${OFFER}/${button}`);
  await game.pass(250);
  game.tap(`${OFFER}/${button}`);
  await game.pass(300);
}

test('a drop of the idle battle is offered and worn as the guide shows, and leaves the ground', async () => {
  await game.login({ idleBattle: true, stages: ['gearDrops'] });
  await game.untilSeen(OFFER);
  const before = PlayerModule.ins.fight;
  await followGuide('EquipWearGuide', `${OFFER}/wearBtn`);
  expect(game.sees('EquipReplaceScene/changeTF')).toBe(true);
  expect(PlayerModule.ins.fight).toBeGreaterThan(before);
  await game.until(() => !game.sees('EquipReplaceScene') && !game.sees('dropEquip'), 'the screen to clear');
});

test('for a new player nothing more drops while a piece waits', async () => {
  await game.login({ stages: ['gearDrops'] });
  expect(upTo(200).flatMap(() => dropGear(game.player, 4)).length).toBe(1);
});

test('a better piece replaces the worn one, which is swept; decomposing a better one is asked about', async () => {
  await game.login();
  drop({});
  await decide('穿戴');
  // The server tells its time anew, and the player's clock was fast.
  TimerMgr.upTime(TimerMgr.time - 60_000);
  const better = drop({ level: 20 });
  const promised = EquipModule.ins.getEquipVo(better)?.fight;
  await decide('替换');
  expect([EquipModule.ins.oldEquip(1)?.id, PlayerModule.ins.fight]).toEqual([better, promised]);
  await game.until(() => pending().length === 0, 'the old piece to be swept');
  expect(pendingOnServer()).toEqual([]);

  drop({ level: 40 });
  EquipModule.ins.checkHasEquipRedPoint();
  await decide('分解');
  game.tap('NoRemindConfirmWin/sureBtn');
  await game.untilGone(OFFER);
  expect(pendingOnServer()).toEqual([]);
  await game.until(() => !isLit(RedPointId.EQUIP_BACKPACK), 'the dot to go out');
});

test('a tap that was on its way when the offer came decomposes nothing', async () => {
  await game.login();
  drop({});
  await decide('穿戴');
  await game.pass(2000);
  drop({ level: 20 });
  await decide('分解');
  expect(game.sees('NoRemindConfirmWin')).toBe(false);
  await game.pass(300);
  await decide('分解');
  expect(game.sees('NoRemindConfirmWin')).toBe(true);
});

test('a finger that comes down for one piece decomposes no better one that drops meanwhile', async () => {
  await game.login();
  drop({});
  await decide('穿戴');
  drop({ level: 20 });
  await game.untilSeen(`${OFFER}/分解`);
  await game.pass(1000);
  const { x, y } = middleOnScreen(game.node(`${OFFER}/分解`));
  TouchInput.ins.start(x, y);
  drop({ level: 40 });
  await game.pass(100);
  TouchInput.ins.end(x, y);
  await game.pass(300);
  expect(game.sees('NoRemindConfirmWin')).toBe(false);
});

test('two quick taps decompose one better piece, though the player wants no more questions', async () => {
  await game.login();
  for (const type of [1, 2, 3]) {
    drop({ type });
    await decide('穿戴');
  }
  for (const type of [1, 2, 3]) drop({ type, level: 20 });
  await game.pass(1000);
  await decide('分解');
  game.tap('NoRemindConfirmWin/selectBtn');
  game.tap('NoRemindConfirmWin/sureBtn');
  await game.until(() => pending().length === 2 && game.sees(OFFER), 'the next offer');
  await game.pass(500);
  const button = middleOnScreen(game.node(`${OFFER}/分解`));
  game.tapAt(button);
  await game.pass(200);
  game.tapAt(button);
  await game.pass(500);
  expect(pending().length).toBe(1);
});

test('three quick taps put on three pieces', async () => {
  await game.login();
  for (const type of [1, 2, 3, 4]) drop({ type });
  await game.untilSeen(`${OFFER}/穿戴`);
  await game.pass(1000);
  const button = middleOnScreen(game.node(`${OFFER}/穿戴`));
  for (const left of [3, 2, 1]) {
    game.tapAt(button);
    await game.pass(WAY_MS + 150);
    expect(pending().length).toBe(left);
  }
});

test.each([false, true])('a tap right after the answer (late: %s) puts no replaced piece on again', async (isLate) => {
  await game.login();
  drop({});
  await decide('穿戴');
  EquipModule.ins.changeEquipStopState();
  const better = drop({ level: 20 });
  await game.untilSeen(`${OFFER}/替换`);
  await game.pass(1000);
  if (isLate) game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WEAR_EQUIP, at: 'late' });
  const button = middleOnScreen(game.node(`${OFFER}/替换`));
  game.tapAt(button);
  await game.until(() => EquipModule.ins.oldEquip(1)?.id === better, 'the better piece');
  await game.pass(200);
  game.tapAt(button);
  await game.pass(500);
  expect(EquipModule.ins.oldEquip(1)?.id).toBe(better);
});

test('a worse piece that drops while another is put on is decomposed once', async () => {
  await game.login();
  drop({});
  await decide('穿戴');
  drop({ type: 2 });
  await game.untilSeen(`${OFFER}/穿戴`);
  await game.pass(1000);
  const { toasts } = recordTips();
  game.tapAt(middleOnScreen(game.node(`${OFFER}/穿戴`)));
  drop({ level: 5 });
  await game.pass(1000);
  expect([pending(), toasts]).toEqual([[], []]);
});

test('with replaced gear decomposed by itself, a worse piece is asked about before it replaces', async () => {
  await game.login();
  const good = drop({ level: 20 });
  await decide('穿戴');
  EquipModule.ins.changeEquipStopState();
  EquipModule.ins.setAutoDecompose(true);
  const worse = drop({ level: 5 });
  await decide('替换');
  expect(EquipModule.ins.oldEquip(1)?.id).toBe(good);
  await game.tapWhenSeen('NoRemindConfirmWin/sureBtn');
  await game.until(() => EquipModule.ins.oldEquip(1)?.id === worse, 'the worse piece');
});

test.each([
  ['a lower score loses', { level: 5 }, true, [0]],
  ['a better piece displaces the held one', { level: 30 }, true, [1]],
  ['another type is held beside it', { type: 2, level: 1 }, true, [0, 1]],
  ['nothing is decomposed with the switch off', { level: 5 }, false, [0, 1]],
])('the keep rule: %s', async (_rule, second, isAuto, kept) => {
  await game.login();
  await game.pass(1000);
  if (!isAuto) EquipModule.ins.changeEquipStopState();
  const ids = [drop({}, '7-12'), drop(second, '7-80')];
  await game.pass(200);
  expect(pending()).toEqual(kept.map((index) => ids[index]));
  expect(game.sees(OFFER)).toBe(false);
});

test('no offer opens over a window that came during the sweep; it follows when the window has gone', async () => {
  await game.login({ stages: ['veteran'] });
  drop({ type: 2, quality: 6, level: 200 }, '7-12');
  drop({});
  await game.open(UiId.EMAIL);
  await game.pass(500);
  expect([game.sees(OFFER), pending().length]).toEqual([false, 1]);
  game.tap('EmailWin/closeBtn');
  await game.untilSeen(OFFER);
});

test('a piece whose wear is unanswered is not decomposed by a better drop', async () => {
  await game.login();
  const first = drop({}, '7-12');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WEAR_EQUIP, at: 'silence' });
  void EquipModule.ins.OperateEquip(EquipOperateType.WEAR, [first]);
  const second = drop({ level: 30 }, '7-12');
  await game.pass(300);
  expect(pendingOnServer()).toEqual([first, second]);
});

test.each(['礼遇', '更多'])('a drop waits for the player to fold the drawer %s', async (drawer) => {
  await game.login();
  await game.pass(1000);
  game.tap(drawer);
  await game.pass(500);
  drop({});
  await game.pass(1000);
  expect(game.sees(OFFER)).toBe(false);
  game.tapAt({ x: 360, y: 640 });
  await game.pass(500);
  drop({ type: 2 });
  await game.untilSeen(OFFER);
});

test('a second tap on an unanswered decision leaves the offer as it is', async () => {
  await game.login();
  await game.pass(1000);
  drop({});
  await game.untilSeen(OFFER);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WEAR_EQUIP, at: 'silence' });
  const offers = vi.spyOn(EquipWearReplaceScene, 'openUI');
  for (const button of ['穿戴', '穿戴']) game.tap(`${OFFER}/${button}`);
  await game.pass(100);
  expect([game.sees(OFFER), offers.mock.calls.length]).toEqual([true, 0]);
});

test('one key picks pending gear up to the saved quality, and a second press takes it back', async () => {
  await game.login({ stages: ['veteran', 'gearPending'] });
  await game.untilSeen(OFFER);
  game.tap('EquipWearReplaceScene/锻造');
  await game.tapWhenSeen('openDecomposeBtn');
  await game.untilSeen('EquipDecomposeItem');
  for (const text of ['一键选择', '取消', '一键选择']) game.tap(`selectBar/${text}`);
  // The choice in the menu holds for what is picked already.
  for (const quality of ['极品', '珍品']) {
    game.tap('qualityMenu');
    game.tap(`【${quality}】及以下`);
  }
  expect(EquipDecomposeSettingMgr.ins.getSettingInfo()).toBe(3);
  game.tap('EquipDecomposeItem#1');
  game.tap('EquipDecomposeView/decomposeBtn');
  await game.untilGone('EquipDecomposeView');
  // One of the third quality is the best for its slot.
  expect(EquipModule.ins.newEquips.map(({ quality }) => quality).join('')).toBe('13444555666');
  expect(pendingOnServer()).toHaveLength(11);
});

test('one key spares a good piece that a worse one has replaced, and then the next best', async () => {
  await game.login();
  await game.pass(1000);
  EquipModule.ins.changeEquipStopState();
  const [good, better, worse] = [20, 30, 5].map((level) => drop({ level }, '7-12'));
  const spared = () => EquipModule.ins.newEquips.filter((piece) => piece.isSpared).map(({ id }) => id);
  for (const id of [better, worse]) {
    void EquipModule.ins.OperateEquip(EquipOperateType.WEAR_REPLACE, [id ?? 0]);
    await game.until(() => EquipModule.ins.oldEquip(1)?.id === id, 'the piece');
    await game.pass(1000);
  }
  expect(spared()).toEqual([better]);
  void EquipModule.ins.backPackDecompose([better ?? 0]);
  await game.until(() => pending().length === 1, 'the answer');
  expect(spared()).toEqual([good]);
});

test("the count of today's drops begins anew at midnight", async () => {
  await game.login();
  drop({}, '7-12');
  expect(EquipModule.ins.buildNum).toBe(1);
  await game.skip(DAY_MS);
  await game.until(() => EquipModule.ins.buildNum === 0, 'the new day');
});

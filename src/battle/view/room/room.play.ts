import { beforeEach, expect, test, vi } from 'vitest';
import { BufferAsset } from '#engine/assets/BufferAsset';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { AccountNetCmd } from '#login/account/AccountNetCmd';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { SocketConnection } from '#net/SocketConnection';
import { world } from '#sandbox/game/acceptPlayer';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { duel } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { game } from '#test/driver/GameDriver';
import { BattleNetCmd } from '../../net/BattleNetCmd';
import { BattleConst } from '../../sim/data/BattleConst';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import { BattleLock } from './BattleLock';
import type { BattleReport } from './BattleReport';
import { BattleRoomMgr } from './BattleRoomMgr';

const TYPE = 'TOWER';
let probe: RoomProbe;
let toasts: string[];
let errors: unknown[];

beforeEach(async () => {
  probe = await RoomProbe.start();
  toasts = [];
  errors = [];
  vi.spyOn(App.tips, 'toast').mockImplementation((text) => void toasts.push(text));
  vi.spyOn(App.log, 'error').mockImplementation((text) => void errors.push(text));
});

function reportOf(seed = 7): BattleReport {
  const battleInitInfo = duel(TYPE, seed);
  return { ...(SHBattleRoomMgr.ins.quickBattle(battleInitInfo) as BattleReport), battleInitInfo };
}

const packed = (value: unknown) => SocketConnection.transfer.encode(value).buffer as ArrayBuffer;

function expectBarsAsComputed(): void {
  const { attackRecorder, defendRecorder } = probe.reprot ?? {};
  const computed = [attackRecorder, defendRecorder].map((side) => Math.max(0, side?.unitUploadVos[0]?.curHp ?? NaN));
  expect([game.text('attackInfoView/hpTF'), game.text('enemyInfoView/hpTF')].map(Number)).toEqual(computed);
  for (const [index, id] of ['A1', 'D1'].entries()) {
    const actor = probe.room.unitMgr.getActorById(id);
    const shown = actor?.attrs?.bloodComp.bloodView?.bloodBar.upBar.rate;
    expect(shown).toBeCloseTo((computed[index] ?? NaN) / (actor?.data.totalHp ?? NaN), 3);
  }
}

function expectScreenBack(): void {
  game.frames(1);
  expect([BattleRoomMgr.ins.isFighting, RewardShowModule.pause]).toEqual([false, false]);
  expect([game.sees('MainBottomAreaScene'), game.sees('RoundBattleUIRoom')]).toEqual([true, false]);
}

test.each([
  ['live', 1, 7],
  ['live', 2, 8],
  ['live', 3, 9],
  ['from a report', 3, 10],
])('%s at speed %i the bars end with the values of the computed battle', async (how, level, seed) => {
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, level);
  await probe.enter(how === 'live' ? duel(TYPE, seed) : reportOf(seed));
  expect([game.sees('MainBottomAreaScene'), RewardShowModule.pause]).toEqual([false, true]);
  await probe.untilResult();
  expectBarsAsComputed();
  expect(probe.replies).toHaveLength(how === 'live' ? 1 : 0);
  probe.closeResult();
  expect(probe.onComplete.mock.calls).toEqual([
    [probe.results[0]?.isWin, how === 'live' ? 'prize' : null, false, false],
  ]);
  expectScreenBack();
  expect([probe.room.timer.size, probe.room.heroUnitLayer.children.length, errors]).toEqual([0, 0, []]);
});

test('a fighter who is revived at once is shown with his present HP', async () => {
  const info = duel(TYPE);
  // Martial arts would remove the buff that revives the defender.
  for (const unit of info.attackerVo.units ?? [])
    Object.assign(unit, { battleMAInfoVos: [], skillIds: ['DAO_NORMAL'] });
  Object.assign(info.defendVo.units?.[0]?.values ?? {}, { HP: 9000, HP_MAX: 9000 });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await probe.enter(info);
  await game.until(() => probe.room.data.getReports().some(({ type }) => type === 'REVIVE'), 'a revival');
  const units = SHBattleRoomMgr.ins.getRoom(TYPE)?.unitMgr.unitinfos ?? [];
  expect(units.map(({ id }) => probe.room.unitMgr.getActorById(id)?.data.currentHP)).toEqual(
    units.map(({ attrs }) => attrs.hp),
  );
  await probe.untilResult();
  expectBarsAsComputed();
});

test.each([
  ['a live battle', () => probe.enter(duel(TYPE)), 'prize'],
  ['one computed at once', () => probe.enter(duel(TYPE), { isQuickBattle: true }), 'prize'],
  ['a report', () => probe.enter(reportOf()), null],
])('skipping %s shows the true end and one result', async (_, enter, moduleObj) => {
  await enter();
  await game.pass(1000);
  BattleRoomMgr.ins.skip(TYPE);
  BattleRoomMgr.ins.skip(TYPE);
  await game.pass(500);
  expectBarsAsComputed();
  await game.pass(30_000);
  expect(probe.results).toEqual([{ isWin: true, moduleObj }]);
});

test('the server’s result replaces that of the client', async () => {
  probe.isAnswering = false;
  await probe.enter(duel(TYPE));
  BattleRoomMgr.ins.skip(TYPE);
  probe.replies[0]?.({ result: 'DEFEND', battleType: TYPE, moduleObj: 'nothing' });
  expect(probe.results).toEqual([{ isWin: false, moduleObj: 'nothing' }]);
  expect(errors).toEqual(['【战斗】战斗输赢返回结果不一致']);
});

test('a hidden battle blocks its kind until the server has answered, also on a slow connection', async () => {
  probe.isAnswering = false;
  Object.assign(BattleRoomMgr.ins.enter(duel(TYPE), probe.onComplete) ?? {}, { ignore: true });
  await game.until(() => probe.replies.length > 0, 'the upload');
  expect(new BattleLock(TYPE).take()).toBeNull();
  BattleRoomMgr.ins.enter(duel(TYPE));
  await game.pass(5000);
  probe.replies[0]?.({ result: 'ATTACK', battleType: TYPE, moduleObj: 'prize' });
  expect([probe.results, probe.onComplete.mock.calls]).toEqual([[{ isWin: true, moduleObj: 'prize' }], []]);
  expect(BattleRoomMgr.ins.isRunning(TYPE)).toBe(false);
});

test.each([{}, { isQuickBattle: true }, { ignore: true }])(
  'an upload without an answer ends with a message and a valid result, and a late answer is ignored: %o',
  async (flags) => {
    probe.isAnswering = false;
    await probe.enter(duel(TYPE), flags);
    BattleRoomMgr.ins.skip(TYPE);
    await probe.untilResult();
    expect([probe.results, toasts]).toEqual([[{ isWin: true, moduleObj: {} }], ['战斗结果未能确认，请检查网络']]);
    probe.closeResult();
    expectScreenBack();
    expect(probe.onComplete.mock.calls).toEqual([[true, {}, false, false]]);

    await probe.enter(duel(TYPE));
    probe.replies[0]?.({ result: 'DEFEND', battleType: TYPE, moduleObj: 'late' });
    expect([probe.room.data.moduleObj, probe.reprot?.battleResult]).toEqual([null, null]);
  },
);

test('a battle survives a hidden page and a lost connection, and ends once if lost again at the upload', async () => {
  vi.mocked(BattleNetCmd.ins.uploadBattleResult).mockRestore();
  world.cuts.push({ module: BattleModuleIdx.MODULE, command: BattleModuleIdx.UPLOAD_BATTLE_RESULT, at: 'request' });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await probe.enter(duel(TYPE));
  App.appInfo.appOnHide();
  await game.skip(60_000);
  App.appInfo.appOnShow();
  world.cutLines();
  await game.until(() => toasts.includes('重新连接成功!'), 'the line');
  expect([game.sees('RoundBattleUIRoom'), game.sees('MainScene'), RewardShowModule.pause]).toEqual([true, false, true]);
  await probe.untilResult();
  await game.pass(10_000);
  expectBarsAsComputed();
  expect([probe.results.length, toasts.filter((text) => text.startsWith('战斗')).length]).toEqual([1, 1]);
  probe.closeResult();
  expectScreenBack();
});

test.each([
  { what: 'no line', isConnected: false },
  { what: 'a line that is still logging in', isConnected: true },
])('a result that finds $what is sent after the next login, once', async ({ isConnected }) => {
  const line = vi.spyOn(SocketConnection.prototype, 'connected', 'get').mockReturnValue(isConnected);
  AccountNetCmd.ins.isReturning = isConnected;
  await probe.enter(duel(TYPE));
  BattleRoomMgr.ins.skip(TYPE);
  await game.pass(500);
  expect([probe.replies, probe.results]).toEqual([[], []]);
  line.mockRestore();
  AccountNetCmd.ins.isReturning = false;
  world.cutLines();
  await probe.untilResult();
  expect(probe.results).toEqual([{ isWin: true, moduleObj: 'prize' }]);
  probe.closeResult();
  expect(probe.onComplete.mock.calls).toEqual([[true, 'prize', false, false]]);
});

test('a battle goes on in the background and can be shown again, also while it is still starting', async () => {
  await probe.enter(duel(TYPE), { isBackOut: true });
  expectScreenBack();
  expect(BattleRoomMgr.ins.enter(duel(TYPE))).toBe(probe.room.data.param);
  expect(toasts).toEqual(['正在战斗中']);
  await game.pass(2000);
  BattleRoomMgr.ins.show(TYPE);
  expect([game.sees('MainBottomAreaScene'), game.sees('RoundBattleUIRoom')]).toEqual([false, true]);
  // Like the calls in the chat, which can be read here. The window would lie unseen below the battle.
  MainUIMgr.ins.openFun('EMAIL');
  expect(toasts.pop()).toBe('战斗中无法前往');
  BattleRoomMgr.ins.hide(TYPE);
  expectScreenBack();
  await probe.untilResult();
  // Nobody could tap for it there.
  const [upload] = vi.mocked(BattleNetCmd.ins.uploadBattleResult).mock.lastCall ?? [];
  expect(upload?.angerManualInfos.map(({ unitId }) => unitId)).toContain('A1');
  probe.closeResult();

  Object.assign(BattleRoomMgr.ins.enter(duel(TYPE)) ?? {}, { isBackOut: true });
  await game.until(() => !probe.room.isEnd, 'the room to start');
  BattleRoomMgr.ins.show(TYPE);
  await game.untilSeen('skipBtn');
});

test.each([1, 20, 300])(
  'a room that is cleared after %i frames leaves nothing, and its kind is free',
  async (frames) => {
    BattleRoomMgr.ins.enter(duel(TYPE));
    await game.pass((frames * 1000) / 60);
    BattleRoomMgr.ins.clearRoom(TYPE);
    await game.pass(4000);
    expectScreenBack();
    expect([probe.results, probe.replies, errors, SHBattleRoomMgr.ins.getRoom(TYPE)]).toEqual([[], [], [], undefined]);
    await probe.enter(duel(TYPE));
    await game.until(() => probe.room.data.getReports().length > 10, 'the next battle to be fought');
  },
);

test('a replay is fetched, unpacked and played at double speed; one whose records lack a time or break off ends all the same', async () => {
  const report = reportOf();
  const records = report.allReports?.slice(0, 30).map((record, at) => (at === 9 ? { type: 'SKILL_RELEASE' } : record));
  const file = packed({ ...report, allReports: new Uint8Array(packed(records)) });
  vi.spyOn(App.loader, 'loadRemote').mockResolvedValue(new BufferAsset(file));
  await BattleRoomMgr.ins.playByUrl('reports/1.bin');
  await game.untilSeen('skipBtn');
  expect(BattleRoomMgr.ins.getCurrentScene()?.data.speed).toBe(2);
  expect([game.sees('addSpeedBtn'), game.sees('backOutBtn')]).toEqual([false, false]);
  await probe.untilResult();
  expect([probe.results, probe.replies]).toEqual([[{ isWin: true, moduleObj: null }], []]);
});

test.each([
  ['that is gone', () => null, '战报已过期'],
  ['that is cut short', () => packed(reportOf()).slice(0, 500), '战报已损坏'],
  ['that is empty', () => packed(null), '战报已丢失'],
  ['with damaged records', () => packed({ ...reportOf(), allReports: new Uint8Array([255, 1]) }), '战报已损坏'],
  [
    'whose fighters make no sense',
    () => packed({ ...reportOf(), battleInitInfo: { type: TYPE, attackerVo: { units: [{ id: 'A1' }] } } }),
    '战报已损坏',
  ],
])('a replay %s shows a message and leaves the screen as it was', async (_, bytesOf, word) => {
  const bytes = bytesOf();
  vi.spyOn(App.loader, 'loadRemote').mockResolvedValue(bytes && new BufferAsset(bytes));
  await BattleRoomMgr.ins.playByUrl('reports/1.bin');
  await game.pass(1000);
  expect([toasts, probe.results]).toEqual([[word], []]);
  expectScreenBack();
});

test('a battle also ends if its figures can’t be loaded', async () => {
  const { loadOne } = App.loader;
  vi.spyOn(App.loader, 'loadOne').mockImplementation((name, type) =>
    name?.startsWith('role_') ? Promise.resolve(null) : loadOne.call(App.loader, name, type),
  );
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await probe.enter(duel(TYPE));
  await probe.untilResult();
  expectBarsAsComputed();
});

test('clouds cover a battle until its landscape has loaded', async () => {
  const { loadOne } = App.loader;
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  vi.spyOn(App.loader, 'loadOne').mockImplementation(async (name, type) => {
    if (/_bg\d$/.test(name ?? '')) await delivery;
    return loadOne.call(App.loader, name, type);
  });
  const partClouds = vi.spyOn(App.tips, 'mapClose');
  BattleRoomMgr.ins.enter(duel(TYPE));
  await game.pass(1000);
  expect(partClouds).not.toHaveBeenCalled();
  deliver();
  await game.until(() => partClouds.mock.calls.length > 0, 'the clouds to part');
});

test.each(['skip', 'hide'] as const)('a battle that is paused by a cut-in still ends after %s', async (leave) => {
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  ClientDataModule.ins.setValue(BattleConst.AUTO_SKILL_KEY, 1);
  const info = duel(TYPE);
  // Starts with full anger, so that the cut-in always comes.
  Object.assign(info.attackerVo.units?.[0]?.values ?? {}, { ANGER: BattleConfigValueLO.ANGER_SKILL_COST });
  await probe.enter(info);
  await game.until(() => probe.room.data.isStop, "the anger's cut-in");
  BattleRoomMgr.ins[leave](TYPE);
  await probe.untilResult();
  probe.closeResult();
  expectScreenBack();
  await probe.enter(duel(TYPE), { isBackOut: false });
  await probe.untilResult(2);
  expectBarsAsComputed();
});

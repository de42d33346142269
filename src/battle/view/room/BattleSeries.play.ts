import { beforeEach, expect, test, vi } from 'vitest';
import { BufferAsset } from '#engine/assets/BufferAsset';
import { App } from '#framework/App';
import { SocketConnection } from '#net/SocketConnection';
import { duel } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { game } from '#test/driver/GameDriver';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import { BattleRoomMgr } from './BattleRoomMgr';
import { BattleSeries } from './BattleSeries';

const TYPE = 'TEAM_TOWER';
let probe: RoomProbe;
let series: BattleSeries;

beforeEach(async () => {
  probe = await RoomProbe.start();
  series = new BattleSeries();
});

const reportOf = (seed: number) => {
  const battleInitInfo = duel(TYPE, seed);
  return { ...SHBattleRoomMgr.ins.quickBattle(battleInitInfo), battleInitInfo };
};
const shownSeed = () => BattleRoomMgr.ins.getBattleRoom(TYPE)?.data.resultCfg?.reprot?.battleInitInfo.seed;
const isRunning = () => BattleRoomMgr.ins.isRunning(TYPE);

test('a battle decided by the server ends the shown one early, and follows when its result has closed', async () => {
  const over = vi.fn();
  const push = (seed: number) => series.push({ report: reportOf(seed), onOver: () => over(seed) });
  // A replay that the player is watching is closed.
  await probe.enter(reportOf(1));
  push(2);
  await game.until(() => shownSeed() === 2, 'the first');
  await game.pass(1000);
  push(3);
  expect([probe.results.length, over.mock.calls]).toEqual([1, []]);
  series.push({ report: { ...reportOf(9), allReports: new Uint8Array([255, 1]) }, onOver: () => over(0) });
  push(4);
  for (const seed of [3, 4]) {
    probe.closeResult();
    await game.until(() => shownSeed() === seed, `battle ${seed}`);
    BattleRoomMgr.ins.skip(TYPE);
    await probe.untilResult(seed - 1);
  }
  probe.closeResult();
  expect([over.mock.calls.flat(), isRunning()]).toEqual([[2, 3, 0, 4], false]);
});

test('the battles of a match are replayed one after the other, until a file is missing', async () => {
  const files: Record<string, number> = { first: 5, second: 6, fourth: 7 };
  vi.spyOn(App.loader, 'loadRemote').mockImplementation(async (address) => {
    const seed = files[address ?? ''];
    return seed ? new BufferAsset(SocketConnection.transfer.encode(reportOf(seed)).buffer as ArrayBuffer) : null;
  });
  const toast = vi.spyOn(App.tips, 'toast').mockImplementation(() => {});
  series.replayAll(['first', null, 'second', 'third', 'fourth']);
  for (const seed of [5, 6]) {
    await game.until(() => shownSeed() === seed, `battle ${seed}`);
    BattleRoomMgr.ins.skip(TYPE);
    await probe.untilResult(seed - 4);
    probe.closeResult();
  }
  await game.pass(2000);
  expect([isRunning(), toast.mock.calls]).toEqual([false, [['战报已过期']]]);
  series.replayAll(['fourth']);
  await game.until(() => shownSeed() === 7, 'another match');
});

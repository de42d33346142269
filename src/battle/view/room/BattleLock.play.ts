import { expect, test } from 'vitest';
import { duel } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { game } from '#test/driver/GameDriver';
import { BattleLock } from './BattleLock';
import { BattleRoomMgr } from './BattleRoomMgr';

test('a second battle of a kind isn’t requested while one runs; instead the running one is shown', async () => {
  const probe = await RoomProbe.start();
  const lock = new BattleLock('TOWER');
  const open = lock.take();
  expect([!!open, lock.take()]).toEqual([true, null]); // the first request is on its way
  open?.();

  await probe.enter(duel('TOWER'), { isBackOut: true });
  expect(game.sees('RoundBattleUIRoom')).toBe(false);
  expect([lock.take(), new BattleLock('DAILY_SINGLE').take()]).toEqual([null, expect.any(Function)]);
  await game.until(() => game.sees('RoundBattleUIRoom'), 'the battle on the screen');

  // The reply comes late, after a push has already started the battle.
  lock.awaitPush();
  BattleRoomMgr.ins.skip('TOWER');
  await probe.untilResult();
  // The next level can be attacked from the victory window.
  expect(lock.take()).toEqual(expect.any(Function));
});

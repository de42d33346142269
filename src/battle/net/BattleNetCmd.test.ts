import { afterEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { pushTable } from '#framework/decorators';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { SocketConnection } from '#net/SocketConnection';
import type { BattleUploadVo } from '../sim/data/BattleRecords';
import { BattleRoomMgr } from '../view/room/BattleRoomMgr';
import { BattleNetCmd } from './BattleNetCmd';

afterEach(() => vi.restoreAllMocks());

test('of a pushed report, only the records of other players reach the rooms', () => {
  const seen: object[] = [];
  vi.spyOn(BattleRoomMgr.ins, 'pushPushBattleReport').mockImplementation((record) => void seen.push(record));
  const push = pushTable.get(BattleModuleIdx.MODULE)?.get(BattleModuleIdx.PUSH_BATTLE_REPORT);
  for (const type of ['JOIN_SCENE', 'MOVE', 'DEATH', 'BOSS_HP', 'END', 'EXIT_SCENE']) {
    push?.(SocketConnection.transfer.encode({ type, hp: 2 ** 62 }).buffer);
  }
  const types = ['JOIN_SCENE', 'DEATH', 'BOSS_HP', 'EXIT_SCENE'];
  expect(seen).toMatchObject(types.map((type) => ({ type })));
  // The protocol sends so large a number as text.
  expect(seen[2]).toHaveProperty('hp', 2 ** 62);
});

test('a result is uploaded as one record, and the battle also ends if the server refuses it', () => {
  const send = vi.fn();
  App.net = { send };
  const upload = { seed: 7 } as unknown as BattleUploadVo;
  const done = vi.fn();
  BattleNetCmd.ins.uploadBattleResult(upload, done);
  const [module, command, args, reply] = send.mock.calls[0] as [number, number, object, (reply: unknown) => void];
  expect([module, command, args]).toEqual([31, 7, { vo: upload }]);
  reply({ code: -3 });
  reply(-3);
  expect(done.mock.calls).toEqual([[undefined], [undefined]]);
});

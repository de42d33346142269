import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { MonsterLineups } from './MonsterLineups';

const send = vi.fn();
const lineup = { fighterModelInfo: { fight: 900, modelId: 1 } };
const reply = (value: unknown) => send.mock.calls.at(-1)?.[3](value);

beforeEach(() => {
  send.mockClear();
  App.net = { send };
});

test('a monster’s lineup is requested once in a session', async () => {
  const asked = [MonsterLineups.ins.get(7), MonsterLineups.ins.get(7)];
  reply({ code: 0, content: lineup });
  expect([await Promise.all(asked), MonsterLineups.ins.peek(7)]).toEqual([[lineup, lineup], lineup]);
  void MonsterLineups.ins.get(7);
  expect(send).toHaveBeenCalledOnce();

  ModuleMgr.ins.loginCount++;
  void MonsterLineups.ins.get(7);
  expect([send.mock.calls.length, MonsterLineups.ins.peek(7)]).toEqual([2, undefined]);
});

test.each([
  ['a refusal', () => reply({ code: -3 })],
  ['a lost reply', () => Timer.gSysTimer.step(8000)],
])('%s returns nothing, and the next call asks again', async (_, fail) => {
  const asked = MonsterLineups.ins.get(7);
  fail();
  expect(await asked).toBeNull();
  void MonsterLineups.ins.get(7);
  expect(send).toHaveBeenCalledTimes(2);
});

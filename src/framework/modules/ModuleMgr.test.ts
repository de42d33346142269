import { afterAll, beforeEach, expect, test } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { App } from '../App';
import { MVCRegister, moduleByName, moduleList, PushNetCmd, pushTable, SingletonCLS, SingletonM } from '../decorators';
import { BaseNetModule } from '../requests/BaseNetModule';
import { BaseModule } from './BaseModule';
import { ModuleMgr } from './ModuleMgr';

let calls: string[] = [];

abstract class TestModule extends BaseModule {
  constructor(moduleId: number, priority: number) {
    super(moduleId);
    this.initPriority = priority;
  }

  override onInit(data?: string): void {
    calls.push(`${this.moduleId}:${data}`);
  }

  override onZeroHour(): void {
    calls.push(`${this.moduleId}`);
  }
}

/** Module id and priority, in the order in which the models are loaded. */
const models = [
  [-1, 16],
  [-2, 99999],
  [-3, -1],
  [-4, 16],
  [-5, 999],
] as const;

// Kept, as other test files in this process need the game's own models.
const gameModels = [...moduleList];
const gameModelsByName = [...moduleByName];

afterAll(() => {
  moduleList.splice(0, moduleList.length, ...gameModels);
  moduleByName.clear();
  for (const [name, cls] of gameModelsByName) moduleByName.set(name, cls);
});

beforeEach(() => {
  calls = [];
  moduleList.length = 0;
  moduleByName.clear();
  for (const [id, priority] of models) {
    class OneModule extends TestModule {
      constructor() {
        super(id, priority);
      }
    }
    MVCRegister(`TestModule${-id}` as 'SystemModule')(OneModule as never);
  }
});

test('models get login data and resets by priority, and in the order of loading if that is equal', () => {
  expect(ModuleMgr.ins.getModule(-4)).toBeUndefined();
  ModuleMgr.ins.init();
  ModuleMgr.ins.initGame({ [-4]: 'data', [-5]: null });
  expect(calls).toEqual(['-2:undefined', '-5:undefined', '-1:undefined', '-4:data', '-3:undefined']);
  expect(ModuleMgr.ins.getModule(-4)).toBe(ModuleMgr.find('TestModule4' as never));
  calls = [];
  ModuleMgr.ins.onZeroHour();
  expect(calls).toEqual(['-2', '-5', '-1', '-4', '-3']);
});

test('an error in one model does not stop the others', () => {
  const broken = ModuleMgr.find('TestModule5' as never) as unknown as TestModule;
  broken.onInit = () => {
    throw new Error('no data');
  };
  ModuleMgr.ins.init();
  ModuleMgr.ins.initGame({});
  expect(takeReportedErrors()).toHaveLength(1);
  expect(calls).toHaveLength(4);
  expect([ModuleMgr.ins.isInit, broken.moduleInit]).toEqual([true, false]);
});

test('a facade sends one argument object per command, and its command class handles pushes', () => {
  class TestNet extends BaseNetModule {
    static override readonly moduleId = -77;
    buy(id: number, amount: number): void {
      this.request(3, { id, amount });
    }
    close(): void {
      this.request(4);
    }
  }
  const pushed: unknown[] = [];
  class TestNetCmd extends TestNet {
    @PushNetCmd(-1)
    onOld(): void {}
    @PushNetCmd(-1)
    onPush(data: unknown): void {
      pushed.push(this, data);
    }
  }
  const sent: unknown[][] = [];
  App.net = { send: (...request) => sent.push(request) };
  const net = new TestNetCmd();
  net.buy(5, 1);
  net.buy(6, 2);
  net.close();
  expect(sent.map(([moduleId, command, args]) => [moduleId, command, args])).toEqual([
    [-77, 3, { id: 6, amount: 2 }],
    [-77, 3, { id: 6, amount: 2 }],
    [-77, 4, null],
  ]);
  expect(sent[0]?.[2]).toBe(sent[1]?.[2]);
  const handler = pushTable.get(-77)?.get(-1);
  handler?.('news');
  expect(pushed).toEqual([undefined, 'news']);
});

test('a singleton is created at its first use, from the class in CLS at that time', () => {
  @SingletonM
  class One {
    declare static readonly ins: One;
  }
  expect(One.ins).toBeInstanceOf(One);
  expect(One.ins).toBe(One.ins);

  @SingletonCLS
  class Facade {
    static CLS: (new () => Facade) | undefined;
    declare static readonly ins: Facade;
  }
  class Implementation extends Facade {}
  expect(() => Facade.ins).toThrow('Facade');
  Facade.CLS = Implementation;
  const first = Facade.ins;
  Facade.CLS = Facade;
  expect(first).toBeInstanceOf(Implementation);
  expect(Facade.ins).toBe(first);
});

import { md5 } from 'js-md5';
import { beforeEach, expect, test, vi } from 'vitest';
import { Byte } from '#framework/core/Byte';
import { FrameReader } from '#net/codec/FrameReader';
import { RequestFrame } from '#net/codec/RequestFrame';
import { Transfer } from '#net/codec/Transfer';
import { ZlibAnalyzer } from '#net/codec/ZlibAnalyzer';
import { AccountModuleIdx as Account } from '#net/protocol/AccountModuleIdx';
import { ItemModuleIdx as Item } from '#net/protocol/ItemModuleIdx';
import { PlayerModuleIdx as Player } from '#net/protocol/PlayerModuleIdx';
import { SystemModuleIdx as System } from '#net/protocol/SystemModuleIdx';
import { takeReportedErrors } from '#test/failures';
import { useSampleTables } from '#test/useTables';
import { CAST, FELLOWS } from '../cast/cast';
import { ErrorCode } from './errorCodes';
import { GameWorld } from './GameWorld';
import { loadFeatures } from './loadFeatures';
import { LOGIN_SALT } from './loginSalt';
import { PlayerLine } from './PlayerLine';
import { creditable } from './records';
import { DAY_MS } from './WorldClock';

const features = await loadFeatures();
let world: GameWorld;

beforeEach(async () => {
  await useSampleTables();
  world = new GameWorld(features);
});

/** The client's end of a line, speaking the wire. */
function connect() {
  const transfer = new Transfer();
  const pushes: [module: number, command: number, value: unknown][] = [];
  let isOpen = true;
  let last: unknown;
  const reader = new FrameReader(transfer, {
    onFrame: ({ requestId, module, command }, value) => {
      if (requestId === 0) pushes.push([module, command, value]);
      else last = value;
    },
    onRejected: (_head, reason) => {
      last = reason;
    },
    onNote: (line) => {
      throw new Error(line);
    },
  });
  const line = new PlayerLine(world, {
    send: (bytes) => reader.read(bytes),
    terminate: () => {
      isOpen = false;
    },
  });
  // biome-ignore lint/suspicious/noExplicitAny: a test reads the fields it knows
  const ask = (module: number, command: number, args?: object): any => {
    last = undefined;
    const output = new Byte();
    const payload = args && new Uint8Array(transfer.encode(args).buffer);
    RequestFrame.write(output, { module, command, requestId: 1, flags: 0 }, payload);
    line.receive(new Uint8Array(output.buffer));
    return last;
  };
  transfer.describe(ZlibAnalyzer.analyzeData(ask(System.MODULE, System.REQUEST_DESCRIPTION)));
  return { ask, pushes, isOpen: () => isOpen, line };
}

test('a reply names what was paid before what was won, as the client keeps the later total', () => {
  const of = (kind: string) => ({ _cls_: kind, type: 'ITEM', code: 1, amount: 1 });
  const reply = {
    rewardResults: [of('reward.model.RewardResult')],
    costs: [of('cost.model.CostItemResult')],
    level: 2,
  };
  expect(Object.keys(creditable(reply) as object)).toEqual(['_cls_', 'costs', 'rewardResults', 'level']);
});

const account = 'u.1.1_7';
const signed = (timestamp = 5) => ({ account, timestamp, key: md5(`u.1${timestamp}${LOGIN_SALT}`) });

function enter() {
  const client = connect();
  client.ask(Account.MODULE, Account.COMMAND_CREATE, { account, name: '沈清歌', role: 1101 });
  client.ask(Account.MODULE, Account.COMMAND_LOGIN, signed());
  client.ask(Account.MODULE, Account.COMMAND_LOGIN_COMPLETE);
  return client;
}

test('a new role is created, logs in and gets the login data of every feature', () => {
  const { ask } = connect();
  expect(ask(Account.MODULE, Account.COMMAND_CHECK_ACCOUNT, { account })).toBe(false);
  expect(ask(Account.MODULE, Account.COMMAND_CREATE, { account, name: '沈清歌', role: 1101 }).code).toBe(0);
  expect(ask(Account.MODULE, Account.COMMAND_CHECK_ACCOUNT, { account })).toBe(true);
  expect(ask(Account.MODULE, Account.COMMAND_LOGIN, { ...signed(), key: 'x' }).code).toBeLessThan(0);
  expect(ask(Account.MODULE, Account.COMMAND_LOGIN, signed()).code).toBe(0);
  const { content } = ask(Account.MODULE, Account.COMMAND_LOGIN_INFO);
  expect(content.wallet.currencyMap.GOLD).toBeGreaterThan(0);
  expect(content.content[2].playerVo.name).toBe('沈清歌');
});

test('a name is taken once, and the cast has names, too', () => {
  const { ask } = enter();
  const create = (name: string) =>
    ask(Account.MODULE, Account.COMMAND_CREATE, { account: 'u.1.1_8', name, role: 1101 }).code;
  const change = (name: string) => ask(Player.MODULE, Player.COMMAND_VISITOR_MIDIFY, { name, role: 1101 }).code;
  const taken = [CAST[3].name, FELLOWS[3].name];
  expect([...taken, '沈清歌'].map(create)).toEqual(Array(3).fill(ErrorCode.NAME_TAKEN));
  expect([...taken, '沈清歌', '柳听风'].map(change)).toEqual([ErrorCode.NAME_TAKEN, ErrorCode.NAME_TAKEN, 0, 0]);
});

test('what is sold is taken, what it brings is given, and both last until the next login', () => {
  const { ask } = enter();
  const player = world.playerOf(account);
  player?.give('2_1001_5');
  const copper = player?.wallet.currencyMap.COPPER ?? 0;
  const sale = ask(Item.MODULE, Item.COMMAND_SELL_ITEM, { baseId: 1001, amount: 2 });
  expect(sale.content.costs[0]).toMatchObject({ type: 'ITEM', contents: { baseId: 1001, amount: 3 } });
  expect(ask(Item.MODULE, Item.COMMAND_SELL_ITEM, { baseId: 1001, amount: 4 }).code).toBe(-2);
  const { content } = ask(Account.MODULE, Account.COMMAND_LOGIN_INFO);
  expect(content.wallet.currencyMap.COPPER).toBe(copper + 200);
  expect(content.content[Item.MODULE].itemVos).toContainEqual(expect.objectContaining({ baseId: 1001, amount: 3 }));
});

test('an unknown command, and one without a login, are answered with the reason', () => {
  expect(connect().ask(Item.MODULE, Item.COMMAND_GET_ITEMS)).toContain('会话身份异常');
  expect(enter().ask(Item.MODULE, 99)).toContain('请求指令不存在');
  expect(takeReportedErrors()).toHaveLength(1);
});

test("arguments that can't be read are dropped, and counts that make no sense refused", () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const { ask, line } = enter();
  const output = new Byte();
  const head = { module: Item.MODULE, command: Item.COMMAND_SELL_ITEM, requestId: 9, flags: 0 };
  // The arguments promise a value, and none follows.
  RequestFrame.write(output, head, new Uint8Array([0x90]));
  line.receive(new Uint8Array(output.buffer));
  expect(warn).toHaveBeenCalledOnce();

  world.playerOf(account)?.give('2_1001_5');
  for (const amount of [0, -1, 0.5, 1e9, Number.NaN, '5', '1000000000', true, [0]]) {
    expect(ask(Item.MODULE, Item.COMMAND_SELL_ITEM, { baseId: 1001, amount }).code).toBeLessThan(0);
    const resolveParams = [{ baseId: 1001, amount }];
    expect(ask(Item.MODULE, Item.COMMAND_RESOLVE, { resolveParams }).code).toBeLessThan(0);
  }
  expect(ask(Item.MODULE, Item.CHOICE_BOX_REWARD, { itemId: 1001, choice: { 1: 3, 2: -2 } }).code).toBeLessThan(0);
  expect(ask(Item.MODULE, Item.COMMAND_SELL_ITEM, { baseId: 1001 }).code).toBeLessThan(0);
  expect(ask(Item.MODULE, Item.COMMAND_SELL_ITEM, { baseId: 1001, amount: 5 }).code).toBe(0);
});

test('a second device takes the account over, and only the first is told', () => {
  const first = enter();
  const second = enter();
  expect(first.pushes).toEqual([[Account.MODULE, Account.PUSH_ENFORCE_LOGOUT, null]]);
  expect(second.pushes).toEqual([]);
});

test('a day that begins while the client takes in its login data is told once it is in the game', () => {
  const { ask, pushes } = connect();
  ask(Account.MODULE, Account.COMMAND_CREATE, { account, name: '沈清歌', role: 1101 });
  ask(Account.MODULE, Account.COMMAND_LOGIN, signed());
  ask(Account.MODULE, Account.COMMAND_LOGIN_INFO);
  world.passTime(DAY_MS);
  const told = () =>
    pushes.filter(([module, command]) => module === System.MODULE && command === System.PUSH_ZERO_HOUR);
  expect(told()).toHaveLength(0);
  ask(Account.MODULE, Account.COMMAND_LOGIN_COMPLETE);
  expect(told()).toHaveLength(1);
});

test('a line breaks where it was told to, once', () => {
  const client = enter();
  world.cuts.push({ module: Item.MODULE, command: Item.COMMAND_GET_ITEMS, at: 'reply' });
  expect(client.ask(Item.MODULE, Item.COMMAND_GET_ITEMS)).toBeUndefined();
  expect(client.isOpen()).toBe(false);
  expect(enter().ask(Item.MODULE, Item.COMMAND_GET_ITEMS).code).toBe(0);
});

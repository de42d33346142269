import { beforeEach, describe, expect, expectTypeOf, test, vi } from 'vitest';
import { App } from '../App';
import { ModuleMgr } from '../modules/ModuleMgr';
import { BaseNetModule } from './BaseNetModule';
import type { Bare } from './Commands';
import type { NetCallback, NetSender } from './NetSender';
import { RequestLock } from './RequestLock';
import { RequestLocks } from './RequestLocks';

interface ShopCommands {
  1(args: { goodsId: number; note: string }): { left: number };
  2(): Bare<number>;
  3(): Bare<string | null>;
  4(args: { shelf: Record<number, string> }): Bare<number>;
}

class ShopFacade extends BaseNetModule<ShopCommands> {
  static override readonly moduleId = 7;
  readonly lock = new RequestLock({ timeoutMs: 100, busyText: '请稍候' });
  readonly netBuy = this.command(1, ['goodsId', 'note'], this.lock);
  readonly netRefresh = this.command(2, [], this.lock);
  readonly netName = this.command(3);
  readonly netArrange = this.command(4, ['shelf'], new RequestLocks());
  readonly netStock = this.question(1, ['goodsId', 'note']);
  readonly netMood = this.question(3, [], this.lock);
  readonly netIncomplete = this.command(1, ['goodsId']);
  readonly sent: { command: number; args: unknown; reply: NetCallback; isQuiet?: boolean }[] = [];

  override send(...[, command, args, reply, , isQuiet]: Parameters<NetSender['send']>): void {
    this.sent.push({ command, args: args && { ...args }, reply: reply ?? (() => {}), isQuiet });
  }
}

let shop: ShopFacade;
beforeEach(() => {
  shop = new ShopFacade();
});

const wait = (ms: number) => {
  App.timer.currTimer += ms;
};

test.each<[string, (...on: [(value: unknown) => void, (code: number) => void]) => boolean, unknown, unknown[]]>([
  ['a content', (...on) => shop.netBuy(3, '剑', ...on), { code: 0, content: { left: 1 } }, ['done', { left: 1 }]],
  ['a refusal', (...on) => shop.netBuy(3, '剑', ...on), { code: -5 }, ['refused', -5]],
  ['a refusal without an envelope', (...on) => shop.netBuy(3, '剑', ...on), -5, ['refused', -5]],
  ['a bare code', (...on) => shop.netRefresh(...on), 0, ['done', 0]],
  ['a bad bare code', (...on) => shop.netRefresh(...on), -5, ['refused', -5]],
  ['a bare value', (...on) => shop.netName(...on), '沈孤鸿', ['done', '沈孤鸿']],
  ['a bare nothing', (...on) => shop.netName(...on), null, ['done', null]],
])('%s calls the right callback and no other', (_name, send, reply, expected) => {
  const calls: unknown[][] = [];
  send(
    (value) => calls.push(['done', value]),
    (code) => calls.push(['refused', code]),
  );
  shop.sent[0]?.reply(reply);
  expect(calls).toEqual([expected]);
});

test('asynchronous code gets the content, or undefined after a refusal or when the lock is shut', async () => {
  vi.spyOn(App.tips, 'toast').mockImplementation(() => {});
  const bought = shop.netBuy.ask(3, '剑');
  expect(await shop.netBuy.ask(3, '剑')).toBeUndefined();
  shop.sent[0]?.reply({ code: 0, content: { left: 1 } });
  expect(await bought).toEqual({ content: { left: 1 } });
  const refused = shop.netRefresh.ask();
  shop.sent[1]?.reply(-5);
  expect(await refused).toBeUndefined();
});

describe('a question', () => {
  let calls: unknown[];
  beforeEach(() => {
    calls = [];
  });
  const ask = (name = 'asker') =>
    shop.netStock(
      3,
      '剑',
      ({ left }) => calls.push(`${name} ${left}`),
      (code) => calls.push(`${name} ${code}`),
    );
  const answer = (at: number, left: number) => shop.sent[at]?.reply({ code: 0, content: { left } });

  test('is asked again after a refusal or without an answer, and no refusal is shown', () => {
    ask();
    shop.sent[0]?.reply(-5);
    App.timer.step(5_000);
    App.timer.step(30_000);
    answer(2, 1);
    App.timer.step(200_000);
    expect([shop.sent.map(({ isQuiet }) => !!isQuiet), calls]).toEqual([[true, true, true], ['asker 1']]);
  });

  test('ends with its last refusal, and with new login data', () => {
    ask();
    for (const ms of [5_000, 30_000, 120_000]) App.timer.step(ms);
    for (const { reply } of shop.sent) reply(-5);
    App.timer.step(200_000);
    expect([shop.sent.length, calls]).toEqual([4, ['asker -5']]);
    ask();
    ModuleMgr.ins.loginCount++;
    App.timer.step(5_000);
    expect(shop.sent).toHaveLength(5);
  });

  test('takes the first answer, even if another try is on its way', () => {
    ask();
    App.timer.step(5_000);
    answer(0, 1);
    answer(1, 2);
    expect(calls).toEqual(['asker 1']);
  });

  test('for two callers is repeated only once, and an answer counts for all who had asked by then', () => {
    ask('first');
    App.timer.step(3_000);
    ask('second');
    answer(0, 1);
    ask('third');
    App.timer.step(5_000);
    answer(3, 2);
    App.timer.step(200_000);
    expect([shop.sent.length, calls]).toEqual([4, ['first 1', 'second 2', 'third 2']]);
  });

  test('waits while a lock stops its next try', () => {
    shop.netMood((name) => calls.push(name));
    shop.sent[0]?.reply(-5);
    const open = shop.lock.hold(8_000);
    App.timer.step(5_000);
    expect(shop.sent).toHaveLength(1);
    open();
    App.timer.step(5_000);
    shop.sent[1]?.reply('晴');
    expect(calls).toEqual(['晴']);
  });

  test('that a tap asks with `once` is not repeated', () => {
    shop.netStock.once(3, '剑', ({ left }) => calls.push(left));
    shop.sent[0]?.reply(-5);
    App.timer.step(200_000);
    expect(shop.sent).toHaveLength(1);
  });
});

test('only one request is on its way, and the lock is open again when the handler runs', () => {
  const toast = vi.spyOn(App.tips, 'toast').mockImplementation(() => {});
  expect(shop.netBuy(3, '剑', ({ left }) => left > 0 && shop.netRefresh())).toBe(true);
  expect(shop.netRefresh()).toBe(false);
  expect(toast).toHaveBeenCalledExactlyOnceWith('请稍候');
  shop.sent[0]?.reply({ code: 0, content: { left: 1 } });
  expect(shop.sent).toMatchObject([
    { command: 1, args: { goodsId: 3, note: '剑' } },
    { command: 2, args: null },
  ]);
});

test('a choice is not sent twice at the same time, but another choice is', () => {
  const taps = ['剑', '剑', '刀'].map((name) => shop.netArrange({ 1: name }));
  expect(taps).toEqual([true, false, true]);
  shop.sent[0]?.reply(0);
  expect(shop.netArrange({ 1: '剑' })).toBe(true);
});

test.each([
  ['its time-out', () => wait(100)],
  ['new login data', () => ModuleMgr.ins.loginCount++],
])('%s opens the lock, and the late reply does not open it for the next request', (_name, giveUp) => {
  shop.netRefresh();
  giveUp();
  expect(shop.netRefresh()).toBe(true);
  shop.sent[0]?.reply(0);
  expect(shop.lock.isLocked).toBe(true);
});

test('a handler can keep the lock shut after the reply', () => {
  let onEffectEnd = () => {};
  shop.netRefresh(() => {
    onEffectEnd = shop.lock.hold(1000);
  });
  shop.sent[0]?.reply(0);
  wait(500);
  expect(shop.lock.isLocked).toBe(true);
  onEffectEnd();
  expect(shop.lock.isLocked).toBe(false);
});

test('where the reply changes the button, a quick second tap sends nothing', () => {
  const lock = new RequestLock({ changesButton: true });
  const answer = lock.take();
  answer?.();
  wait(250);
  expect(lock.take()).toBeNull();
  wait(100);
  expect(lock.take()).toEqual(expect.any(Function));
});

test('a push that changes the button does not open the lock of a running request', () => {
  const lock = new RequestLock();
  const answer = lock.take();
  lock.holdUntilSeen();
  wait(400);
  expect(lock.isLocked).toBe(true);
  answer?.();
  lock.holdUntilSeen();
  wait(200);
  lock.holdUntilSeen();
  wait(200);
  expect(lock.isLocked).toBe(true);
  wait(200);
  expect(lock.isLocked).toBe(false);
});

test('calls that do not match a command do not compile', () => {
  // Never called: only the compiler checks it.
  expectTypeOf(() => {
    // @ts-expect-error the values are swapped
    shop.netBuy('剑', 3);
    // @ts-expect-error the content comes without its envelope
    shop.netBuy(3, '剑', ({ code }) => code);
    // @ts-expect-error the facade leaves out a field
    shop.netIncomplete(3);
  }).toBeFunction();
});

import { beforeEach, expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { App } from '#framework/App';
import { Byte } from '#framework/core/Byte';
import { hostConsole } from '#framework/core/hostConsole';
import { hostSources } from '#framework/core/hostSources';
import { pushTable } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { recordTips, type ShownTips } from '#test/recordTips';
import { takeReportedErrors } from '#test/setup';
import { PACKAGE_HEAD } from './codec/frames';
import { ReplyFrame } from './codec/ReplyFrame';
import { RequestFrame } from './codec/RequestFrame';
import { Transfer } from './codec/Transfer';
import { GameSocket, type HostSocket } from './GameSocket';
import { ConnectResult, NetMgr } from './NetMgr';

/** A web socket whose other end is the test. */
class TestSocket implements HostSocket {
  binaryType = '';
  onopen: HostSocket['onopen'] = null;
  onmessage: HostSocket['onmessage'] = null;
  onclose: HostSocket['onclose'] = null;
  onerror: HostSocket['onerror'] = null;
  readonly sent: Uint8Array[] = [];
  send(data: Uint8Array): void {
    this.sent.push(data);
  }
  close(): void {}
}

const server = new Transfer(true);
let sockets: TestSocket[];
let tips: ShownTips;

beforeEach(() => {
  App.appInfo = new AppInfo();
  tips = recordTips();
  sockets = [];
  GameSocket.open = () => {
    const socket = new TestSocket();
    sockets.push(socket);
    return socket;
  };
  vi.spyOn(hostConsole, 'log').mockImplementation(() => {});
});

const socket = () => sockets.at(-1) as TestSocket;
const results: ConnectResult[] = [];

function connect(): void {
  results.length = 0;
  NetMgr.ins.connect('game.test', 9001, (result) => results.push(result));
}

function open(): void {
  connect();
  socket().onopen?.(undefined as never);
}

function deliver(requestId: number, value: unknown, command = 4): void {
  const output = new Byte();
  ReplyFrame.write(output, { module: 12, command, requestId, flags: 0 }, server.encode(value).filled);
  socket().onmessage?.({ data: output.buffer });
}

/** The request that went out last. */
const lastId = () => RequestFrame.read(socket().sent.at(-1) as Uint8Array)?.head.requestId ?? 0;
const ms = (time: number) => App.timer.step(time);

test('a reply reaches its request once: first the code as a toast, then the write-in, then the callback', () => {
  open();
  const order: unknown[] = [];
  NetMgr.writeReply = (reply) => order.push(['write', reply, tips.toasts.length]);
  NetMgr.ins.send(12, 4, { account: 'a' }, (reply) => order.push(reply));
  deliver(lastId(), -3);
  expect(order).toEqual([['write', -3, 1], -3]);
  expect(tips.toasts).toEqual(['-3']);

  deliver(lastId(), { code: 0 });
  deliver(lastId(), null);
  expect(tips.toasts).toEqual(['-3', '0', '数据为空']);
  expect(order).toHaveLength(2);

  NetMgr.ins.send(12, 4, null, (reply) => order.push(reply), false, true);
  deliver(lastId(), -4);
  expect([order.at(-1), tips.toasts.length]).toEqual([-4, 3]);
});

test('a null reply, and a callback that fails, still end their requests', () => {
  open();
  const reply = vi.fn();
  NetMgr.ins.send(12, 4, null, reply);
  deliver(lastId(), null);
  expect(reply).toHaveBeenCalledWith(null);
  NetMgr.ins.send(12, 4, null, () => {
    throw new Error('a view failed');
  });
  deliver(lastId(), 1);
  expect(takeReportedErrors()).toHaveLength(1);
  expect(NetMgr.ins.clientDataMap.size).toBe(0);
});

test('a late reply to a tap shows the waiting sign, until the reply comes or has taken too long', () => {
  open();
  const tap = () => {
    TouchInput.ins.isTapping = true;
    NetMgr.ins.send(12, 4, null, () => {});
    TouchInput.ins.isTapping = false;
    return lastId();
  };
  const seenAfter = (time: number) => {
    ms(time);
    return tips.isResOpen;
  };
  NetMgr.ins.send(12, 4, null, () => {});
  expect(seenAfter(1000)).toBe(false);
  const [first, second] = [tap(), tap()];
  expect([seenAfter(600), seenAfter(200)]).toEqual([false, true]);
  deliver(first, 0);
  expect(tips.isResOpen).toBe(true);
  deliver(second, 0);
  expect(tips.isResOpen).toBe(false);
  tap();
  expect([seenAfter(800), seenAfter(5000)]).toEqual([true, false]);
});

test('a text that arrives on the line is ignored', () => {
  open();
  // Read as the length of a frame, this text would ask for gigabytes.
  socket().onmessage?.({ data: '4000000000' });
  expect(takeReportedErrors()).toEqual([]);
});

test('pushes wait for the login data, then go to the handler of their module and command', () => {
  open();
  const handler = vi.fn();
  pushTable.set(12, new Map([[-1, handler]]));
  const written = vi.fn();
  NetMgr.writePush = written;
  deliver(0, 'early', -1);
  expect(written).not.toHaveBeenCalled();
  ModuleMgr.ins.isInit = true;
  deliver(0, 'news', -1);
  deliver(0, 'unknown', -9);
  expect(handler.mock.calls).toEqual([['news']]);
  expect(written).toHaveBeenCalledTimes(2);
  pushTable.delete(12);
});

test('error texts come from the data file; a line with two colons is left out', async () => {
  const file = '-3:目标不存在\r\n-4:a:b\n';
  const { TextAsset } = await import('#engine/assets/TextAsset');
  App.config.setVerObj({ errorCode: '1' });
  vi.spyOn(App.loader, 'loadRemote').mockResolvedValue(new TextAsset(file));
  await NetMgr.ins.loadErrorCode();
  open();
  NetMgr.ins.send(12, 4);
  deliver(lastId(), -3);
  NetMgr.ins.send(12, 4);
  deliver(lastId(), { code: -4 });
  expect(tips.toasts).toEqual(['目标不存在', '-4']);
});

test('the first connection is answered once, and a lost line comes back by itself', () => {
  const onReconnected = vi.fn();
  NetMgr.onReconnected = onReconnected;
  connect();
  socket().onerror?.(undefined as never);
  socket().onclose?.(undefined as never);
  expect(results).toEqual([ConnectResult.ERROR]);

  NetMgr.ins.disconnect();
  ms(10_000);
  expect(sockets).toHaveLength(1);

  open();
  expect(results).toEqual([ConnectResult.CONNECTED]);
  const onReply = vi.fn();
  NetMgr.ins.send(12, 4, null, onReply);
  const id = lastId();
  socket().onclose?.(undefined as never);
  ms(200);
  expect(tips.isNetOpen).toBe(true);
  ms(299);
  expect(sockets).toHaveLength(2);
  ms(1);
  socket().onopen?.(undefined as never);
  expect([sockets.length, tips.isNetOpen, onReconnected.mock.calls.length]).toEqual([3, false, 1]);
  // The server may answer late, on the next line.
  deliver(id, 0);
  expect(onReply).toHaveBeenCalledOnce();
});

test('a lost line is tried eight times at growing intervals, then the player is told; an open line starts anew', () => {
  open();
  const loseUntilAlert = () => {
    let count = 0;
    for (; tips.alerts.length === 0 && count < 20; count++) {
      socket().onclose?.(undefined as never);
      ms(200);
      if (tips.alerts.length === 0) ms(300 * (count + 1));
    }
    return count;
  };
  expect(loseUntilAlert()).toBe(9);
  expect(sockets).toHaveLength(9);
  expect([tips.alerts, tips.isNetOpen]).toEqual([['多次尝试重连失败，请重新登录游戏'], false]);
});

test('a server that takes the call and says nothing counts as lost after ten seconds', () => {
  connect();
  ms(9_999);
  expect(results).toEqual([]);
  ms(1);
  expect(results).toEqual([ConnectResult.ERROR]);
});

test('a line on which no question is answered for a minute is made again', () => {
  let now = Date.now();
  hostSources.now = () => now;
  open();
  const ask = (afterMs: number) => {
    now += afterMs;
    NetMgr.ins.send(12, 4);
    ms(200);
    ms(300);
    return sockets.length;
  };
  // No request is unanswered, so silence doesn't mean that the line is dead.
  expect(ask(3_600_000)).toBe(1);
  deliver(lastId(), true);
  expect([ask(90_000), ask(59_000), ask(2000)]).toEqual([1, 1, 2]);
});

test('a frame that never ends counts as no answer: the line is made again', () => {
  let now = Date.now();
  hostSources.now = () => now;
  open();
  const endless = new Byte();
  endless.endian = Byte.BIG_ENDIAN;
  endless.writeInt32(PACKAGE_HEAD).writeInt32(2 ** 25);
  socket().onmessage?.({ data: endless.buffer });
  for (let i = 0; i < 5; i++) {
    NetMgr.ins.send(12, 4);
    deliver(lastId(), true);
    now += 20_000;
  }
  ms(200);
  ms(300);
  expect(sockets).toHaveLength(2);
});

test('the app coming back reconnects, but never after the account was taken over', () => {
  open();
  App.appInfo.appOnShow();
  ms(300);
  expect(sockets).toHaveLength(1);
  // After an hour in the background the line looks open, but the server has dropped it.
  const hourLater = Date.now() + 3_600_000;
  hostSources.now = () => hourLater;
  App.appInfo.appOnShow();
  ms(300);
  expect(sockets).toHaveLength(2);
  NetMgr.ins.enforceLogout();
  App.appInfo.appOnShow();
  App.appInfo.appOnNetworkStatusChange(true, 'wifi');
  ms(3000);
  expect(sockets).toHaveLength(2);
  // The notice is shown again, as another question may have taken the place of the first.
  expect(tips.alerts).toEqual(Array(2).fill('账号已在其他设备登录，请确认账号安全。'));
});

test('no log line holds a login signature', () => {
  App.config.setChanelConfig({ default: { flags: ['DEBUG_ON'] } });
  App.config.setGameConfig({ netLog: true });
  App.log.init(true);
  open();
  NetMgr.ins.send(12, 2, { account: 'u', key: 'SECRET' });
  deliver(lastId(), { code: -1, content: { gameSign: 'SECRET' } });
  const lines = vi.mocked(hostConsole.log).mock.calls.flat().join('\n');
  expect(lines).toContain('"account":"u"');
  expect(lines).not.toContain('SECRET');
});

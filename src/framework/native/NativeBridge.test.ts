import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Host } from '#engine/host/Host';
import { HostPage } from '#engine/host/HostPage';
import { App } from '../App';
import { ChannelFlag } from '../device/ChannelFlag';
import { Logger } from '../Logger';
import { AndroidBridge } from './AndroidBridge';
import { AppBridge } from './AppBridge';
import { HtmlBridge } from './HtmlBridge';
import { IOSBridge } from './IOSBridge';
import { nativeHost } from './NativeApp';
import { NativeBridge } from './NativeBridge';

let sent: unknown[][] = [];
let receive: (name: string, text: string) => void;

beforeEach(() => {
  sent = [];
  Host.onNative = true;
  nativeHost.app = {
    send: (...message) => sent.push(message),
    listen: (handler) => {
      receive = handler;
    },
    callStatic: (method, _signature, argument) => sent.push([method, argument]),
    copyText: (text) => sent.push(['copy', text]),
    openURL: (url) => sent.push(['open', url]),
  };
});

afterEach(() => {
  nativeHost.app = null;
  AppBridge._nativeCallbackMap.clear();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('a vibration has a shortest and a longest length, and the channel has to allow it', () => {
  NativeBridge.init();
  const checkFlag = vi.spyOn(App.config, 'checkFlag').mockReturnValue(false);
  expect(NativeBridge.vibrate(15)).toBe(false);
  checkFlag.mockImplementation((flag) => flag === ChannelFlag.VIBRATE_ON);
  for (const ms of [0, -5, 200, 5000]) NativeBridge.vibrate(ms);
  expect(sent).toEqual([0.015, 0.015, 0.2, 1].map((seconds) => ['vibrate', seconds]));
});

test('an answer goes to the last callback, and its text is never logged', () => {
  const log: unknown[] = [];
  vi.spyOn(Logger, 'log').mockImplementation((...line) => log.push(...line));
  const answers: string[] = [];
  AndroidBridge.regNativeCallback();
  AndroidBridge.login('', () => answers.push('first'));
  AndroidBridge.login('{"a":1}', (text) => answers.push(text));
  expect(sent).toEqual([['login'], ['login', '{"a":1}']]);
  receive('login', 'token');
  receive('nobody asked', '');
  expect(answers).toEqual(['token']);
  expect(log.join()).toContain('login');
  expect(log.join()).not.toContain('token');
});

test('a logout in the app restarts the game, even if the game did not ask for it', () => {
  const reload = vi.spyOn(HostPage, 'reload').mockReturnValue();
  IOSBridge.init();
  receive('logout', '');
  expect(reload).toHaveBeenCalledTimes(1);
  const done = vi.fn();
  AndroidBridge.logout(done);
  receive('logout', 'bye');
  expect([reload.mock.calls.length, done.mock.calls]).toEqual([2, [['bye']]]);
});

test.each([
  ['takes the text', { writeText: async () => {} }, true],
  ['refuses it', { writeText: () => Promise.reject(new Error('not allowed')) }, false],
  ['has no clipboard', undefined, false],
])('a browser that %s', async (_, clipboard, isCopied) => {
  vi.stubGlobal('navigator', { clipboard });
  expect(await HtmlBridge.copy('jianghu_xiaoyu')).toBe(isCopied);
});

import { md5 } from 'js-md5';
import { beforeEach, expect, test, vi } from 'vitest';
import { HostPage, pageGlobals } from '#engine/host/HostPage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import { hostConsole } from '#framework/core/hostConsole';
import { takeReportedErrors } from '#test/failures';
import { recordTips } from '#test/recordTips';
import { ChannelSession } from '../channel/ChannelSession';
import { DotMgr } from './DotMgr';
import { ErrorUpLoadMgr } from './ErrorUpLoadMgr';
import { LoginInitTask } from './LoginInitTask';

let sent: URL[];

beforeEach(() => {
  sent = [];
  HttpRequest.fetch = (address) => {
    sent.push(new URL(address));
    return Promise.resolve(new Response(''));
  };
  App.config.setChanelConfig({ default: { agent: '7', upErrorUrl: 'https://report.test/e?x=1' } });
});

test('the analytics get each step once, signed over the plain values, and nothing while switched off', () => {
  pageGlobals.DOT_URL = 'https://dot.test/dot';
  pageGlobals.DOT_SIGN = 'salt';
  DotMgr.ins.loadingPush('SDK_LOGIN');
  expect(sent).toEqual([]);

  DotMgr.enable = true;
  const dots = new DotMgr();
  ChannelSession.account.uid = 'a&sid=9';
  dots.loadingPush('SDK_LOGIN');
  dots.loadingPush('SDK_LOGIN');
  expect(sent).toHaveLength(1);
  const query = new URLSearchParams(sent[0]?.search);
  expect([query.get('sdkUUId'), query.getAll('sid')]).toEqual(['a&sid=9', ['-1']]);
  expect(query.get('sign')).toBe(md5(`7-1-1-1loading${query.get('time')}salt`));
  pageGlobals.DOT_URL = pageGlobals.DOT_SIGN = undefined;
});

test('an error is reported once, also before a server is known, and the player may start afresh', () => {
  const tips = recordTips();
  const error = new Error('boom');
  for (let again = 0; again < 2; again++) ErrorUpLoadMgr.ins.upLoadErrorInfo('boom', { line: 3, column: 4 }, error);
  expect(sent).toHaveLength(1);
  const query = Object.fromEntries(sent[0]?.searchParams ?? []);
  expect(query).toMatchObject({ x: '1', agent: '7', serverid: '-1', playerId: '-1', roleName: '-1', level: '-1' });
  expect(query.errorInfo).toContain('行列数: 3:4');
  expect(tips.alerts).toEqual(['游戏运行发生错误，即将重新启动游戏!']);

  App.config.setChanelConfig({ default: {} });
  ErrorUpLoadMgr.ins.upLoadErrorInfo('fatal', {}, new Error('other'));
  expect([sent.length, tips.alerts.length]).toEqual([1, 1]);
});

test('what the game’s loops catch is reported without a restart; in debug mode the tester sees it', () => {
  const tips = recordTips();
  vi.spyOn(hostConsole, 'error').mockImplementation(() => {});
  vi.useFakeTimers();
  LoginInitTask.run();
  ErrorHook.report(new Error('a view failed'), 'timer');
  vi.runAllTimers();
  expect([sent.length, tips.alerts.length]).toEqual([1, 0]);

  App.config.setChanelConfig({
    default: { flags: ['DEBUG_ON', 'ALERT_ERROR_ON'], upErrorUrl: 'https://report.test/' },
  });
  const alert = vi.spyOn(HostPage, 'alert').mockReturnValue();
  ErrorHook.report(new Error('again'), 'timer');
  vi.runAllTimers();
  expect([sent.length, alert.mock.calls.length]).toEqual([1, 1]);
  vi.useRealTimers();
  expect(takeReportedErrors()).not.toEqual([]);
});

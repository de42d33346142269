import { md5 } from 'js-md5';
import { beforeEach, expect, test, vi } from 'vitest';
import { pageGlobals } from '#engine/host/HostPage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '#framework/App';
import { hostConsole } from '#framework/core/hostConsole';
import { hostSources } from '#framework/core/hostSources';
import { AppInfo } from '#framework/device/AppInfo';
import { AppBridge } from '#framework/native/AppBridge';
import { nativeHost } from '#framework/native/NativeApp';
import { recordTips } from '#test/recordTips';
import { LoginModel } from '../servers/LoginModel';
import './adapters';
import { ChannelReportType } from './ChannelReportType';
import { ChannelSession } from './ChannelSession';
import { DataInfo } from './DataInfo';
import { hostFrame, parentPage } from './HostFrame';
import type { ByteDanceChannel } from './minigame/ByteDanceChannel';
import type { AndroidChannel } from './native/AndroidChannel';
import type { PayInfo } from './PayInfo';
import { SdkFacade } from './SdkFacade';

const NOW = 1_700_000_000_000;
let lines: string[];
let asked: URL[];

beforeEach(() => {
  App.appInfo = new AppInfo();
  lines = [];
  asked = [];
  const keep = (...args: unknown[]) => lines.push(args.join(' '));
  for (const name of ['log', 'warn', 'error'] as const) vi.spyOn(hostConsole, name).mockImplementation(keep);
  App.log.init(true);
  hostSources.now = () => NOW;
  HttpRequest.fetch = (address) => {
    asked.push(new URL(address));
    return Promise.resolve(Response.json({ code: 0, content: { servers: [] } }));
  };
});

const use = (name: string, over: object = {}) =>
  App.config.setChanelConfig({
    default: { name, agent: '7', serverPath: 'https://login.test/list', signSalt: 'xy', ...over },
  });
const settle = () => new Promise((resolve) => setImmediate(resolve));
const pay = { goodsID: 5, goodsName: '月卡', goodsBean: 3000, amount: 1, scid: 'S1' } as PayInfo;

test('a user id cannot add a key to the query, and no token is logged', async () => {
  use('h5', { hostOrigin: 'https://host.test' });
  const query = encodeURIComponent('uid=u#1&token=SECRET=pad&did=d');
  hostFrame.current = { post: vi.fn(), listen: vi.fn(), query };
  SdkFacade.login(null);
  await settle();
  expect(Object.fromEntries(asked[0]?.searchParams ?? [])).toEqual({
    oid: '7',
    uid: 'u#1',
    channelStr: 'Vorel',
    userToken: 'SECRET',
    phoneType: 'OTHER',
    addition: '',
  });
  expect(lines.join()).toContain('https://login.test/list');
  expect(lines.join()).not.toMatch(/SECRET|u#1|u%231/);
});

test('a host page gets one payment at a time, and reports about the player unless it is a light one', () => {
  const post = vi.fn();
  let answer: (message: { type: string }) => void = () => {};
  hostFrame.current = {
    post,
    listen: (_origin, listener) => {
      answer = listener;
    },
    query: '',
  };
  use('h5', { hostOrigin: 'https://host.test' });
  SdkFacade.init();
  const data = Object.assign(new DataInfo(), { serverName: '华山', serverId: 3 });
  for (let press = 0; press < 2; press++) SdkFacade.buy(pay, data);
  expect(post).toHaveBeenCalledOnce();
  const [origin, { type, param }] = post.mock.calls[0] as [string, { type: string; param: string }];
  expect([origin, type, JSON.parse(param)]).toMatchObject([
    'https://host.test',
    'sdkPay',
    { server: '华山', serverId: '3', money: 30, ext: '' },
  ]);
  answer({ type: 'sdkPay' });
  SdkFacade.buy(pay, data);
  expect(post).toHaveBeenCalledTimes(2);

  SdkFacade.report(ChannelReportType.REPORT_LOGIN, data);
  SdkFacade.report(ChannelReportType.APPOINT_TASK, data);
  expect(post.mock.calls.slice(2).map(([, message]) => message.type)).toEqual(['sdkEntrySever']);
});

test('of all messages only those of the host page itself are heard', () => {
  const parent = {};
  let deliver: (event: object) => void = () => {};
  vi.stubGlobal('window', {
    parent,
    addEventListener: (_type: string, listener: typeof deliver) => {
      deliver = listener;
    },
  });
  const heard = vi.fn();
  parentPage.listen('https://host.test', heard);
  deliver({ source: {}, origin: 'https://host.test', data: { type: 'sdkPay' } });
  deliver({ source: parent, origin: 'https://other.test', data: { type: 'sdkPay' } });
  expect(heard).not.toHaveBeenCalled();
  deliver({ source: parent, origin: 'https://host.test', data: { type: 'sdkPay' } });
  expect(heard).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});

test('a server list that fails is requested six times, then the caller goes on without it', async () => {
  use('local');
  App.config.cdn = 'https://cdn.test/';
  let tries = 0;
  HttpRequest.fetch = (address) => {
    tries++;
    return Promise.reject(new Error(`Failed to reach ${address}`));
  };
  const done = vi.fn();
  SdkFacade.getServerList(null, done);
  for (let second = 0; second < 10; second++) {
    await settle();
    App.timer.step(1000);
  }
  expect([tries, done.mock.calls]).toEqual([6, [[null]]]);
  expect(lines.join()).toContain('Failed to reach https://cdn.test/');
  expect(lines.join()).not.toContain('token');
});

test('a server list without a signature is signed with the account that the server names', async () => {
  use('local');
  App.config.cdn = 'https://cdn.test/';
  HttpRequest.fetch = () => Promise.resolve(Response.json({ code: 0, content: { servers: [], account: 'u9' } }));
  SdkFacade.login(null);
  await settle();
  expect(ChannelSession.serverList).toMatchObject({ timestamp: NOW, gameSign: md5(`u9${NOW}xy`) });
});

test('of a server list full of nonsense only the servers are kept', async () => {
  use('local');
  App.config.cdn = 'https://cdn.test/';
  const content = {
    servers: [null, 7, { name: 'nowhere' }, { id: '3', name: null, address: {} }],
    records: 'none',
    updateNotices: [{ content: ['a'] }, null],
    ipAddress: 5,
    account: {},
  };
  HttpRequest.fetch = () => Promise.resolve(Response.json({ code: 0, content }));
  SdkFacade.login(LoginModel.ins, LoginModel.ins.loginSuccFun);
  await settle();
  const { vo, selectServer, serverArenaNameList } = LoginModel.ins;
  expect(vo).toMatchObject({ servers: [{ id: 3, name: 's.3' }], records: [], updateNotices: [{ content: '' }] });
  expect([selectServer?.id, serverArenaNameList]).toEqual([3, ['']]);

  HttpRequest.fetch = () => Promise.resolve(Response.json({ code: 0, content: 'closed' }));
  SdkFacade.getServerList(null);
  await settle();
  expect(ChannelSession.serverList?.servers).toHaveLength(1);
});

test('the share settings of a channel are completed; a 0 counts as missing', () => {
  use('local', { shareCfg: { share: 0, sharegap1: 5 } });
  expect(SdkFacade.getModel?.shareCfg).toMatchObject({ share: 1, sharegap1: 5, sharegap2: 4000 });
});

/** The native app, answering from a table. */
function appAnswers(answers: Record<string, string[]>): [string, string?][] {
  const sent: [string, string?][] = [];
  let tell: (name: string, text: string) => void = () => {};
  nativeHost.app = {
    send: (name: string, argument?: string) => {
      sent.push(argument === undefined ? [name] : [name, argument]);
      const text = answers[name]?.shift();
      if (text !== undefined) tell(name, text);
    },
    listen: (listener: typeof tell) => {
      tell = listener;
    },
    callStatic: () => {},
    copyText: () => {},
    openURL: () => {},
  };
  AppBridge._nativeCallbackMap.clear();
  return sent;
}

test('the native app is asked until it is ready and has a login, and its answer is not logged', async () => {
  use('android');
  const login = JSON.stringify({ uid: 'u1', token: 'SECRET', hasCertified: 'false' });
  const sent = appAnswers({ init: ['busy', 'success'], login: ['', login], hasCertified: ['1'] });
  const ready = vi.fn();
  const channel = SdkFacade.getModel as AndroidChannel;
  SdkFacade.init(null, ready);
  SdkFacade.login(null, ready);
  for (let tries = 0; tries < 4; tries++) App.timer.step(300);
  await settle();
  expect(ready).toHaveBeenCalledTimes(2);
  expect(sent.map(([name]) => name)).toEqual(['init', 'init', 'login', 'login', 'hasCertified']);
  expect([channel.appLoginData?.hasCertified, ChannelSession.account.uid]).toEqual([true, 'u1']);
  expect(lines.join()).not.toContain('SECRET');

  SdkFacade.buy(pay, new DataInfo());
  expect(JSON.parse(sent.at(-1)?.[1] ?? '')).toMatchObject({ money: '30', gooddescribe: '月卡', pext: '', uid: 'u1' });
  nativeHost.app = null;
});

test.each(['token=SECRET', 'null'])(
  'an answer of the app that cannot be read ends the login, without its text in the log: %s',
  (answer) => {
    use('ios');
    appAnswers({ init: ['success'], login: [answer] });
    const done = vi.fn();
    SdkFacade.init();
    SdkFacade.login(null, done);
    expect(done.mock.calls).toEqual([[]]);
    expect(lines.join()).toContain('登录回调解析失败');
    expect(lines.join()).not.toContain('SECRET');
    nativeHost.app = null;
  },
);

/** The publisher's SDK, which answers only the calls that `answers` names. */
function publisherAnswers(answers: Record<string, unknown>): ReturnType<typeof vi.fn> {
  const calls = vi.fn();
  pageGlobals.QZSDK = new Proxy(
    {},
    {
      get: (_target, name: string) => (record: unknown) => {
        calls(name, record);
        return name in answers ? Promise.resolve(answers[name]) : new Promise(() => {});
      },
    },
  );
  return calls;
}

test.each([
  ['wechat', '登录失败，请重新进入游戏'],
  ['inner', '这个渠道没有服务器列表'],
])('a login on %s that ends before there are servers says so', async (name, reason) => {
  use(name);
  publisherAnswers({ qzInit: {}, qzLogin: {} });
  const tips = recordTips();
  const done = vi.fn();
  SdkFacade.init();
  await settle();
  SdkFacade.login(null, done);
  await settle();
  expect([tips.alerts, done.mock.calls]).toEqual([[reason], []]);
  pageGlobals.QZSDK = undefined;
});

test.each(['bytedance', 'wechat'])(
  '%s: login, one payment at a time, and a share that counts only if it took a while',
  async (name) => {
    use(name);
    const answer = { info: { title: '来玩', img_url: 'x.jpg' } };
    const calls = publisherAnswers({
      qzInit: {},
      qzLogin: { info: { uid: 'u2', token: 't' } },
      qzShate: answer,
      shareMsg: answer,
    });
    const done = vi.fn();
    SdkFacade.init();
    await settle();
    SdkFacade.login(null, done);
    await settle();
    expect([done.mock.calls.length, asked[0]?.searchParams.get('uid')]).toEqual([1, 'u2']);

    for (let press = 0; press < 2; press++) SdkFacade.buy(pay, new DataInfo());
    expect(calls.mock.calls.filter(([call]) => call === 'qzPay')).toHaveLength(1);
    App.timer.step(3866);
    SdkFacade.buy(pay, new DataInfo());
    expect(calls.mock.calls.filter(([call]) => call === 'qzPay')).toHaveLength(2);

    const results: number[] = [];
    for (const away of [2999, 3001]) {
      hostSources.now = () => NOW;
      SdkFacade.share(null, (result) => results.push(result), { share: true });
      await settle();
      hostSources.now = () => NOW + away;
      App.appInfo.appOnShow();
    }
    expect(results).toEqual([-1, 1]);
    pageGlobals.QZSDK = undefined;
  },
);

test.each([
  ['wechat', 'wx', true],
  ['bytedance', 'tt', false],
])('%s rewards a video that was watched to its end', async (name, hostName, isSilenceEnough) => {
  use(name);
  publisherAnswers({ getAdInfo: { info: 'unit' } });
  let close: (result?: { isEnded: boolean }) => void = () => {};
  let arrive: (() => void) | undefined;
  const ignore = () => {};
  const show = vi.fn(() => Promise.resolve());
  const video = {
    load: () => Promise.resolve(),
    show,
    onLoad: (listener: () => void) => {
      arrive = listener;
    },
    offLoad: () => {
      arrive = undefined;
    },
    onError: ignore,
    offError: ignore,
    offClose: ignore,
    onClose: (listener: typeof close) => {
      close = listener;
    },
  };
  pageGlobals[hostName] = { createRewardedVideoAd: () => video };
  const watched: unknown[] = [];
  for (const result of [{ isEnded: true }, { isEnded: false }, undefined]) {
    SdkFacade.getModel?.playAdvertisement('ad', null, (isWatched) => watched.push(isWatched));
    await settle();
    arrive?.();
    close(result);
    // The host loads the next video ahead, which must not play by itself.
    arrive?.();
  }
  expect([watched, show.mock.calls.length]).toEqual([[true, false, isSilenceEnough], 3]);
  pageGlobals[hostName] = pageGlobals.QZSDK = undefined;
});

test('a text that was not typed on the host’s keyboard is refused without asking', async () => {
  use('bytedance');
  const calls = publisherAnswers({ qzInit: {}, qzCheckWord: { msg: '成功' } });
  let typed: (result: { value: string }) => void = () => {};
  pageGlobals.tt = {
    getLaunchOptionsSync: () => ({ query: {} }),
    onKeyboardComplete: (listener: typeof typed) => {
      typed = listener;
    },
  };
  const channel = SdkFacade.getModel as ByteDanceChannel;
  SdkFacade.init();
  typed({ value: '沈孤鸿' });
  expect(await channel.msgSecCheck('叶逢秋')).toEqual({ result: false });
  expect(await channel.msgSecCheck('沈孤鸿')).toEqual({ result: true, text: '沈孤鸿' });
  expect(calls.mock.calls.filter(([call]) => call === 'qzCheckWord')).toHaveLength(1);
  pageGlobals.tt = pageGlobals.QZSDK = undefined;
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AssetManager } from '#engine/assets/AssetManager';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { ChannelFlag } from '../device/ChannelFlag';
import { Logger } from '../Logger';
import { ConfigMgr } from './ConfigMgr';

const realFetch = HttpRequest.fetch;
const realPause = HttpRequest.retryPauseMs;
/** The answers of the content servers, by address without the query. */
let files: Record<string, unknown>;
let asked: string[];

const server = (cdn: string, gameConfig: object = {}, channel: object = {}) => ({
  [`${cdn}ver.json`]: { channel: '3', items: '7' },
  [`${cdn}config/channel.json`]: { default: { flags: ['DEBUG_ON'], mainVersion: 5, ...channel } },
  [`${cdn}config/gameConfig.json`]: gameConfig,
  [`${cdn}config/ABConfig.json`]: [],
});

beforeEach(() => {
  asked = [];
  HttpRequest.retryPauseMs = 0;
  HttpRequest.fetch = async (address) => {
    const [file] = address.split('?') as [string];
    asked.push(file);
    if (!(file in files)) throw new TypeError('no connection');
    const content = files[file];
    return new Response(typeof content === 'string' ? content : JSON.stringify(content));
  };
  pageGlobals.cdn = 'http://a/';
  vi.spyOn(Logger, 'print').mockImplementation(() => {});
});

afterEach(() => {
  HttpRequest.fetch = realFetch;
  HttpRequest.retryPauseMs = realPause;
  for (const key of ['cdn', 'appIdName', 'mainVersion']) delete pageGlobals[key];
  vi.restoreAllMocks();
});

test('the launch reads its files and knows the channel and its data files', async () => {
  files = server('http://a/');
  const config = new ConfigMgr();
  expect(config.checkFlag(ChannelFlag.DEBUG_ON)).toBe(false);
  await config.loderConfig();
  expect([config.initSuccess, config.isDebug, config.chanelVersion]).toEqual([true, true, 5]);
  expect(config.getDataFilePath('items', 'bin')).toBe('http://a/ProjectData/items.bin?v=7');
  expect(config.getDataFilePath('secret', 'bin')).toBeNull();
  Host.onAndroid = false;
  expect(config.getDataFilePath('items', 'bin')).toBe('http://a/Data/items.bin?v=7');
});

test.each([
  ['nothing', {}],
  [
    'garbage',
    { 'http://a/ver.json': '<html>', 'http://a/config/channel.json': '[1', 'http://a/config/ABConfig.json': '7' },
  ],
])('with a server that answers %s, the client gives up after ten attempts', async (_name, answers) => {
  files = answers;
  const config = new ConfigMgr();
  await config.loderConfig();
  expect(config.initSuccess).toBe(false);
  expect(asked.filter((file) => file.endsWith('ABConfig.json'))).toHaveLength(10);
  expect(vi.mocked(Logger.print).mock.lastCall?.[1]).toBe(
    '配置文件多次加载失败，原因：1.找不到 渠道配置chanelObj，2.找不到 游戏配置gameConfig，3.找不到 AbConfig,初始化LoaderConfig失败',
  );
});

test('with a server that never answers, the client gives up in less than a minute', async () => {
  vi.useFakeTimers();
  HttpRequest.fetch = (_address, { signal }) =>
    new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
  const config = new ConfigMgr();
  const ended = vi.fn();
  void config.loderConfig().then(ended);
  await vi.advanceTimersByTimeAsync(45_000);
  expect([ended.mock.calls.length, config.initSuccess]).toEqual([1, false]);
});

test.each([
  [5, 'http://a/'],
  [6, 'http://b/'],
])('code version %i plays on %s when its channel is at 5', async (mainVersion, cdn) => {
  pageGlobals.mainVersion = mainVersion;
  files = { ...server('http://a/', { shcdn: 'http://b/' }), ...server('http://b/', { shcdn: 'http://a/' }) };
  const config = new ConfigMgr();
  await config.loderConfig();
  expect([config.initSuccess, config.cdn]).toEqual([true, cdn]);
});

test('a setting comes from the nearest entry of the chain, and only own entries are channels', () => {
  const channels = {
    A: { default: 'B', flags: [] },
    B: { default: 'C', agent: 2, name: 'b' },
    C: { agent: 3, serverPath: 'c' },
    default: { agent: 9, serverPath: 'd', sdkParam: 1, flags: ['DEBUG_ON'] },
  };
  const config = new ConfigMgr();
  config.gameid = 'A';
  config.setChanelConfig(channels);
  expect(config.channelObj).toMatchObject({ name: 'b', agent: 2, serverPath: 'c', sdkParam: 1 });
  expect(config.isDebug).toBe(false);
  for (const stranger of ['constructor', '__proto__', 'D']) {
    config.gameid = stranger;
    config.setChanelConfig(channels);
    expect(config.channelObj, stranger).toBeNull();
  }
});

test('the editor reads its local files and asks no server', async () => {
  files = {};
  Host.PREVIEW = true;
  const local: Record<string, unknown> = {
    'set/channel': { default: { flags: ['GUIDE_OFF'] } },
    'set/gameConfig': { shcdn: 'http://b/' },
    'set/ABConfig': [],
    'set/serverlist': { servers: [] },
  };
  AssetManager.addBundle({
    name: 'config',
    deps: [],
    paths: Object.keys(local),
    load: (path, _type, done) => done(null, Object.assign(new JsonAsset(local[path]), { name: path })),
    releaseAll() {},
  });
  const config = new ConfigMgr();
  await config.loderConfig();
  expect([config.initSuccess, config.cdn, config.checkFlag(ChannelFlag.GUIDE_OFF)]).toEqual([true, '', true]);
  expect([config.configServerList, asked]).toEqual([{ servers: [] }, []]);
});

import { beforeEach, expect, test, vi } from 'vitest';
import { Host } from '#engine/host/Host';
import { App } from '#framework/App';
import { DAY_MS } from '#framework/core/durations';
import { hostSources } from '#framework/core/hostSources';
import { NetMgr } from '#net/NetMgr';
import { recordTips } from '#test/recordTips';
import { SdkFacade } from '../channel/SdkFacade';
import type { ServerListContent, ServerVo } from '../channel/ServerListContent';
import { LoginHooks } from '../LoginHooks';
import { SELECTED_SERVER_KEY } from './ChooseServerMsg';
import { LoginModel } from './LoginModel';

const NOW = 1_700_000_000_000;

const server = (id: number, states: ServerVo['states'], over: Partial<ServerVo> = {}): ServerVo => ({
  id,
  name: `服${id}`,
  arenaName: '江南',
  states,
  address: 'game.test:9001',
  ...over,
});
const record = (serverId: number, daysAgo: number, chargeMoney = 0) => ({
  serverId,
  loginTime: NOW - daysAgo * DAY_MS,
  chargeMoney,
  name: '甲',
  level: 3,
});
const limits = { chargeMoney: 100, outlineDays: 7 };

beforeEach(() => {
  hostSources.now = () => NOW;
  App.config.setChanelConfig({ default: { autoEnterNewSever: true } });
});

function take(content: ServerListContent): LoginModel {
  LoginModel.ins.initData(content);
  return LoginModel.ins;
}

test.each<[string, ServerListContent, number | undefined, boolean]>([
  ['a new player: the first open one', { servers: [server(3, 'MAINTENANCE'), server(2, 'NORMAL')] }, 2, true],
  [
    'a role played lately',
    { servers: [server(3, 'NORMAL'), server(1, 'NORMAL')], records: [record(1, 2)], autoEntryNewServerInfo: limits },
    1,
    false,
  ],
  [
    'a role that was paid for, though long ago',
    {
      servers: [server(3, 'NORMAL'), server(1, 'NORMAL')],
      records: [record(3, 20), record(1, 30, 100)],
      autoEntryNewServerInfo: limits,
    },
    1,
    false,
  ],
  [
    'only forgotten roles: as a new player',
    { servers: [server(3, 'NORMAL'), server(1, 'NORMAL')], records: [record(1, 30)], autoEntryNewServerInfo: limits },
    3,
    true,
  ],
  [
    'without limits, the newest role',
    {
      servers: [server(3, 'NORMAL'), server(2, 'NORMAL'), server(1, 'NORMAL')],
      records: [record(2, 40), record(1, 30)],
    },
    1,
    false,
  ],
  ['nothing open', { servers: [server(3, 'MAINTENANCE')] }, undefined, false],
])('%s is offered first', (_case, content, id, isEnteredAtOnce) => {
  const model = take(content);
  expect([model.selectServer?.id, model.checkAutoEnterGame()]).toEqual([id, isEnteredAtOnce]);
});

test('the server chosen inside the game comes first at the next start', () => {
  App.storage.set(SELECTED_SERVER_KEY, 2, false);
  expect(take({ servers: [server(3, 'NORMAL'), server(2, 'NORMAL')] }).selectServer?.id).toBe(2);
});

test('areas are sorted by their newest server, those with a role first; hidden servers can still be found', () => {
  const model = take({
    servers: [
      server(1, 'NORMAL', { sort: 5 }),
      server(2, 'NORMAL', { sort: 9, arenaName: '塞北' }),
      server(3, 'MAINTENANCE', { preState: 'CLOSE_REGISTER', arenaName: '岭南' }),
    ],
    records: [record(9, 1), record(3, 2)],
  });
  expect(model.serverArenaNameList).toEqual(['最近登录', '塞北', '江南']);
  expect(model.getServerVoByArenaName('最近登录')?.map(({ name }) => name)).toEqual(['s.9', '服3']);
});

test.each([
  ['a.b.c', 'b'],
  ['abc', '未知'],
  [undefined, '未知'],
])('the address %s is shown as %s', (ipAddress, shown) => {
  expect(take({ servers: [], ipAddress }).vo?.ipAddress).toBe(shown);
});

test('notices are shown while they are active', () => {
  const notice = (content: string, start?: number, end?: number) => ({ content, start, end, createTime: 1 });
  const notices = [notice('always'), notice('over', 0, NOW - 1), notice('to come', NOW + 1), notice('now', 1, NOW + 1)];
  const model = take({ servers: [], updateNotices: notices });
  expect(model.updateNotices.map(({ content }) => content)).toEqual(['always', 'now']);
});

test('a closed server and an unlisted one can’t be entered, and say so', () => {
  const tips = recordTips();
  const model = take({ servers: [server(1, 'NORMAL')] });
  expect(model.setSelectServer(server(2, 'CLOSE'))).toBe(false);
  model.selectServer = model.getServerVoById(77);
  model.enterGame();
  expect(tips.toasts).toEqual(['服务器已关闭', '请选择服务器']);
});

test.each<[string, ServerListContent, boolean]>([
  ['an open server', { servers: [server(1, 'NORMAL')] }, true],
  ['servers in maintenance', { servers: [server(1, 'MAINTENANCE')] }, false],
  ['a role on a server that is gone', { servers: [server(1, 'NORMAL')], records: [record(9, 1)] }, false],
  ['no servers', { servers: [] }, false],
])('a channel without a choice shows it all the same when nothing can be entered: %s', (_case, list, isEntered) => {
  const connect = vi.spyOn(NetMgr.ins, 'connect').mockReturnValue();
  const openChoice = vi.fn();
  LoginHooks.openServerChoice = openChoice;
  take(list).autoEnterGame();
  expect([connect.mock.calls.length, openChoice.mock.calls.length]).toEqual(isEntered ? [1, 0] : [0, 1]);
});

test('a channel without a choice goes on by itself once a server is up again', () => {
  const ask = vi.spyOn(SdkFacade, 'getServerList').mockReturnValue();
  const connect = vi.spyOn(NetMgr.ins, 'connect').mockReturnValue();
  LoginHooks.isServerChoiceOpen = () => true;
  take({ servers: [server(1, 'MAINTENANCE')] }).getServerInfoC2S();
  vi.spyOn(SdkFacade, 'serverList', 'get').mockReturnValue({ servers: [server(1, 'NORMAL')] });
  const [caller, answer] = ask.mock.calls[0] as [LoginModel, () => void];
  answer.call(caller);
  expect(connect).toHaveBeenCalledOnce();
});

test('on the way into a server no other one can be taken, nor does a late list change it', () => {
  const tips = recordTips();
  vi.spyOn(NetMgr.ins, 'connect').mockReturnValue();
  const ask = vi.spyOn(SdkFacade, 'getServerList').mockReturnValue();
  const model = take({ servers: [server(2, 'NORMAL'), server(1, 'NORMAL')] });
  model.getServerInfoC2S();
  model.enterGame();
  expect([model.setSelectServer(model.getServerVoById(1)), tips.toasts.length]).toEqual([false, 1]);
  vi.spyOn(SdkFacade, 'serverList', 'get').mockReturnValue({ servers: [server(3, 'NORMAL')] });
  const [caller, answer] = ask.mock.calls[0] as [LoginModel, () => void];
  answer.call(caller);
  expect(model.selectServer?.id).toBe(2);
});

test('an app that is too old for its channel can’t enter', () => {
  const tips = recordTips();
  Host.onNative = true;
  App.config.setChanelConfig({ default: { curappVersion: 12 } });
  expect(LoginModel.ins.checkCanEnterByVersion()).toBe(false);
  (SdkFacade.getModel as { appLoginData: unknown }).appLoginData = { versionCode: '12' };
  expect(LoginModel.ins.checkCanEnterByVersion()).toBe(true);
  expect(tips.toasts).toHaveLength(1);
});

test('without a server list the model asks again at growing intervals, and goes on when one comes', () => {
  const ask = vi.spyOn(SdkFacade, 'getServerList').mockReturnValue();
  const enter = vi.spyOn(LoginModel.ins, 'enterGame').mockReturnValue();
  LoginHooks.isServerChoiceOpen = () => false;
  LoginModel.ins.onServerListReceive();
  App.timer.step(999);
  expect(ask).not.toHaveBeenCalled();
  App.timer.step(1);
  const [caller, answer] = ask.mock.calls[0] as [LoginModel, () => void];
  answer.call(caller);
  App.timer.step(1999);
  expect(ask).toHaveBeenCalledOnce();
  vi.spyOn(SdkFacade, 'serverList', 'get').mockReturnValue({ servers: [server(1, 'NORMAL')] });
  answer.call(caller);
  expect(enter).toHaveBeenCalledOnce();
});

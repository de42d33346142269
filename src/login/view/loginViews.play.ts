import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { hostConsole } from '#framework/core/hostConsole';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { ms, startGui } from '#test/startGui';
import { SuperLoginWin } from '../account/view/SuperLoginWin';
import { parseSupportLogin } from '../account/view/supportLogin';
import { rememberAccount, TestLoginScene } from '../account/view/TestLoginScene';
import { UserAgreementTips, UserAgreementType } from '../account/view/UserAgreementTips';
import type { UpdateNoticeVo } from '../channel/ServerListContent';
import { MustResLoadTask } from '../flow/MustResLoadTask';
import { StoryComicScene } from '../role/view/StoryComicScene';
import { LoginModel } from '../servers/LoginModel';
import { ChooseServerScene } from '../servers/view/ChooseServerScene';
import { ServerTitleConfig } from '../servers/view/ServerTitleConfig';
import { UpdateNoticeWin } from '../servers/view/UpdateNoticeWin';

beforeEach(() => {
  // Another test may have left a role behind.
  game.resetWorld();
  vi.spyOn(hostConsole, 'log').mockImplementation(() => {});
});

test('fifteen presses on the hidden place open the support login, which says what is wrong with a record', async () => {
  await game.launch();
  const tips = recordTips();
  game.ms(1000);
  await game.tapWhenSeen('UpdateNoticeWin/closeBtn');
  game.ms(1000);
  for (let press = 0; press < 14; press++) game.tap('superloginBtn');
  expect(SuperLoginWin.showing()).toBe(false);
  game.tap('superloginBtn');
  await game.until(() => SuperLoginWin.showing(), 'the support login');
  game.ms(400);
  game.tap('SuperLoginWin/enterBtn');
  expect([tips.toasts, LoginModel.ins.isEntering]).toEqual([['JSON信息异常'], false]);
});

test('the notice waits until the list of servers has closed', async () => {
  await game.launch();
  await game.tapWhenSeen('chooseBtn');
  await game.untilSeen('ServerListWin');
  game.ms(3000);
  expect(UpdateNoticeWin.showing()).toBe(false);
  game.tap('ServerListWin/closeBtn');
  await game.untilSeen('UpdateNoticeWin');
});

test('titles of servers that a bad line kept away are loaded while the player chooses', async () => {
  const { loadRemote } = HttpHelper;
  const isTitles = (address: string) => address.includes('ServerTitle');
  const fetch = vi.spyOn(HttpHelper, 'loadRemote').mockImplementation((...request) => {
    const isLost = isTitles(request[0]) && fetch.mock.calls.filter(([address]) => isTitles(address)).length === 1;
    return isLost ? Promise.resolve(null) : loadRemote(...request);
  });
  await game.launch();
  await game.until(() => !!ServerTitleConfig.ins.getLo(1), 'the titles');
});

test('a notice that comes just when the player enters gives way, and comes again another time', async () => {
  await game.launch();
  await game.untilSeen('UpdateNoticeWin');
  LoginModel.ins.enterGame();
  await game.untilSeen('StoryComicScene');
  expect(UpdateNoticeWin.showing()).toBe(false);
  UpdateNoticeWin.openUI();
  await game.untilSeen('UpdateNoticeWin');
});

test('a player who has pressed for a closed server may enter another one at once', async () => {
  await game.launch();
  const tips = recordTips();
  game.ms(1000);
  await game.tapWhenSeen('UpdateNoticeWin/closeBtn');
  game.ms(1000);
  const { ins } = LoginModel;
  const open = ins.selectServer;
  vi.spyOn(ins, 'getServerInfoC2S').mockReturnValue();
  ins.selectServer = null;
  for (let press = 0; press < 2; press++) game.tap('enterBtn');
  expect([tips.toasts, ins.isEntering]).toEqual([['游戏维护中,请留意公告~'], false]);
  ins.setSelectServer(open);
  game.frames(2);
  game.tap('enterBtn');
  expect(ins.isEntering).toBe(true);
});

test.each([
  [[ChannelFlag.USE_WS], true],
  [[ChannelFlag.USE_WS, ChannelFlag.USERAGREE_ON], false],
])('on a channel with %j a press enters the game: %s', async (flags, isEntered) => {
  await game.launch();
  const tips = recordTips();
  App.config.setChanelConfig({ local: { flags } });
  ChooseServerScene.closeUI();
  ChooseServerScene.openUI();
  await game.tapWhenSeen('enterBtn');
  expect([LoginModel.ins.isEntering, tips.toasts]).toEqual([isEntered, isEntered ? [] : ['请同意用户协议!']]);
});

test.each([
  ['is published and does not come', ['userAgreement'], '没能载入，请检查网络后重新打开'],
  ['is not published', ['nothing'], ''],
  ['the channel does not name', [], ''],
])('an agreement that %s', async (_case, userUrl, shown) => {
  await game.launch();
  App.config.setChanelConfig({ local: { userUrl } });
  vi.spyOn(App.loader, 'loadRemote').mockResolvedValue(null);
  UserAgreementTips.openUI(UserAgreementType.USER_XIEYI);
  await game.untilSeen('UserAgreementTips/加载中...');
  await game.untilGone('UserAgreementTips/加载中...');
  await game.pass(100);
  expect(game.sees('UserAgreementTips/textBox/Label') ? game.text('UserAgreementTips/textBox/Label') : '').toBe(shown);
});

test('a test login with a game id that no channel has says so and changes nothing', async () => {
  await game.launch();
  const tips = recordTips();
  TestLoginScene.openUI();
  await game.untilSeen('TestLoginScene');
  game.frames(2);
  (App.gui.getUI(TestLoginScene) as TestLoginScene).gameIdTP.text = 'constructor';
  game.tap('TestLoginScene/okBtn');
  expect([tips.toasts, TestLoginScene.showing(), App.config.gameid]).toEqual([
    ['没有游戏ID为“constructor”的渠道'],
    true,
    'local',
  ]);
});

const RECORD = { address: 'game.test:9001', account: 'u1.7_3', sign: 's', timestamp: 5 };

test.each<[string, object]>([
  ['IP参数异常', { address: 'game.test' }],
  ['IP参数异常', { address: 'game.test:9001:1' }],
  ['account 参数异常', { account: 'u1.7' }],
  ['sign 参数异常', { sign: '' }],
  ['timestamp 参数异常', { timestamp: undefined }],
])('a support record is refused with "%s" for %j', (reason, damage) => {
  expect(parseSupportLogin(JSON.stringify({ ...RECORD, ...damage }))).toBe(reason);
  const { server, uid, agent } = parseSupportLogin(JSON.stringify(RECORD)) as never;
  expect([server, uid, agent]).toMatchObject([{ ip: 'game.test', port: 9001, id: 3 }, 'u1', '7']);
});

test('notices open by themselves once for each new one, in a window as high as the longest', () => {
  startGui();
  const notice = (createTime: number, lines: number): UpdateNoticeVo => ({
    createTime,
    content: Array(lines).fill('江湖').join('<br/>'),
  });
  const heightWith = (...notices: UpdateNoticeVo[]): number | undefined => {
    vi.spyOn(LoginModel.ins, 'updateNotices', 'get').mockReturnValue(notices);
    UpdateNoticeWin.openUI();
    ms(400);
    const height = App.gui.getUI(UpdateNoticeWin)?.panel.h;
    App.gui.closeUI(UpdateNoticeWin);
    ms(400);
    return height;
  };
  App.storage.set('ClientPostCreateTime', 5, false);
  expect([heightWith(notice(5, 1)), heightWith(notice(3, 1), notice(9, 1)), heightWith(notice(9, 1))]).toEqual([
    undefined,
    240,
    undefined,
  ]);
  expect([heightWith(notice(10, 1), notice(3, 90)), App.storage.getNumber('ClientPostCreateTime', 0, false)]).toEqual([
    600, 10,
  ]);
});

test.each([
  ['is not ready in time', false, 500 + 6666],
  ['is ready', true, 500],
])('the battle of the comic cannot be skipped, and the comic goes on when it %s', async (_case, isReady, waitMs) => {
  await game.launch();
  App.config.setChanelConfig({ local: { flags: [ChannelFlag.START_BATTLE_ON] } });
  vi.spyOn(MustResLoadTask, 'run').mockResolvedValue();
  MustResLoadTask.isLoadend = true;
  let endBattle: (() => void) | undefined;
  StoryComicScene.playBattle = (onEnd) => {
    if (isReady) endBattle = onEnd;
    return isReady;
  };
  const turned = vi.fn();
  void StoryComicScene.openUI().then(turned);
  await game.untilSeen('skipBox');
  for (let page = 0; page < 4; page++) {
    game.tap('skipBox');
    game.tap('nextBtn');
  }
  await game.until(() => turned.mock.calls.length > 0, 'the last page');
  const turnedAt = App.timer.currTimer;
  expect(game.sees('skipBox')).toBe(false);
  // The tap takes effect only when the next view is loaded, and the page plays on meanwhile.
  game.tap('StoryComicScene/page');
  game.ms(turnedAt + 3200 + waitMs - 200 - App.timer.currTimer);
  expect(endBattle).toBeUndefined();
  game.ms(400);
  expect(endBattle !== undefined).toBe(isReady);
  endBattle?.();
  game.tap('skipBox');
  expect(game.sees('startBtn')).toBe(true);
  StoryComicScene.playBattle = null;
});

test('a test device knows its last ten accounts, the latest first', () => {
  for (let id = 1; id <= 11; id++) rememberAccount(`u${id}`);
  rememberAccount('u5');
  const known = App.storage.getJson<string[]>('xw_uids', [], false);
  expect([known.length, known[0], known.at(-1)]).toEqual([10, 'u5', 'u2']);
});

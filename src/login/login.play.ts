import { beforeEach, expect, test, vi } from 'vitest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { HostPage } from '#engine/host/HostPage';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import { App } from '#framework/App';
import { hostConsole } from '#framework/core/hostConsole';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { MainScene } from '#main/scene/MainScene';
import { PlayerModule } from '#model/player/PlayerModule';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { GameSocket } from '#net/GameSocket';
import { NetMgr } from '#net/NetMgr';
import { AccountModuleIdx as Account } from '#net/protocol/AccountModuleIdx';
import { ItemModuleIdx as Item } from '#net/protocol/ItemModuleIdx';
import { PlayerModuleIdx as Player } from '#net/protocol/PlayerModuleIdx';
import { SystemModuleIdx as System } from '#net/protocol/SystemModuleIdx';
import { acceptPlayer, world } from '#sandbox/game/acceptPlayer';
import { LOMgr } from '#tables/core/LOMgr';
import { game } from '#test/driver/GameDriver';
import { LocalSocket } from '#test/LocalSocket';
import { recordTips } from '#test/recordTips';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { FontMgr } from '#ui/text/FontMgr';
import { LoadingScene } from './flow/view/LoadingScene';
import { CreateRoleScene } from './role/view/CreateRoleScene';
import { CreateRoleWin } from './role/view/CreateRoleWin';
import { StoryComicScene } from './role/view/StoryComicScene';
import { LoginModel } from './servers/LoginModel';
import { LOGIN_BACKGROUND } from './view/loginBackground';

beforeEach(() => {
  game.resetWorld();
  vi.spyOn(HostPage, 'reload').mockImplementation(() => {});
  vi.spyOn(hostConsole, 'log').mockImplementation(() => {});
});

const seen = (view: { showing(): boolean }) => game.until(() => view.showing(), `${(view as { name?: string }).name}`);

/** Goes from the server choice through the comic and the role's creation, as a new player does. */
async function enterAsNewPlayer(): Promise<void> {
  await game.launch();
  game.ms(1000);
  await game.tapWhenSeen('UpdateNoticeWin/closeBtn');
  game.ms(1000);
  game.tap('enterBtn');
  await seen(StoryComicScene);
  // The duel of the comic is skipped here, as another test plays it.
  StoryComicScene.playBattle = (onEnd) => {
    App.timer.callLater(null, onEnd);
    return true;
  };
  for (let page = 0; page < 4; page++) {
    await game.tapWhenSeen('nextBtn');
  }
  await game.tapWhenSeen('startBtn');
  await seen(CreateRoleScene);
  await game.until(() => !!App.gui.getUI(CreateRoleScene)?.input.text, 'a name');
  game.tap('createBtn');
  await seen(MainScene);
}

test('a new player reads the comic, makes a role and is in the game', async () => {
  await enterAsNewPlayer();
  const [player] = world.playersOf('player');
  expect(PlayerModule.ins.name).toBe(player?.name);
  await game.until(() => !LoadingScene.showing(), 'the loading scene to go');
});

test.each(['request', 'reply'] as const)(
  'a line that breaks at the %s of every step of the login loses nothing',
  async (at) => {
    const steps: [number, number][] = [
      [System.MODULE, System.REQUEST_DESCRIPTION],
      [Account.MODULE, Account.COMMAND_CHECK_ACCOUNT],
      [Account.MODULE, Account.COMMAND_RANDOM_NAME],
      [Account.MODULE, Account.COMMAND_CREATE],
      [Account.MODULE, Account.COMMAND_LOGIN],
      [Account.MODULE, Account.COMMAND_LOGIN_INFO],
      [Account.MODULE, Account.COMMAND_LOGIN_COMPLETE],
      // The step before breaks when the player is in the game already. Then the login over the new line breaks, too.
      [Account.MODULE, Account.COMMAND_RELOGIN],
    ];
    for (const [module, command] of steps) world.cuts.push({ module, command, at });
    await enterAsNewPlayer();
    const player = () => world.playersOf('player')[0];
    await game.until(() => world.cuts.length === 0 && player()?.line?.isInGame === true, 'the line to come back');
    expect(world.playersOf('player')).toHaveLength(1);
  },
);

test('game data that was lost in some seconds without signal is requested again, and the player enters', async () => {
  const { http } = HttpHelper;
  const asked: string[] = [];
  vi.spyOn(HttpHelper, 'http').mockImplementation((address, options) => {
    const [file] = /tables|forbiddenWords/.exec(address) ?? [];
    if (!file) return http(address, options);
    asked.push(file);
    return asked.filter((each) => each === file).length < 4 ? Promise.resolve(null) : http(address, options);
  });
  game.resetWorld();
  game.player = world.createPlayer('player.1_3', '叶逢秋', 1001);
  // The sandbox runs in the same process and has filled the tables, which the client has to load by itself here.
  const accept: typeof acceptPlayer = (socket) => {
    acceptPlayer(socket);
    LOMgr.reset();
  };
  await game.enter({ accept });
  expect(asked.sort()).toEqual([...Array(4).fill('forbiddenWords'), ...Array(4).fill('tables')]);
});

test('fonts that never arrive keep no player out', async () => {
  vi.spyOn(FontMgr, 'init').mockReturnValue(new Promise(() => {}));
  await game.login();
  expect(MainScene.showing()).toBe(true);
});

test('an item sold just before the line broke is sold once, and the client knows it', async () => {
  await game.login();
  const { player } = game;
  player.give('2_1001_5');
  const copper = player.wallet.currencyMap.COPPER ?? 0;
  world.cuts.push({ module: Item.MODULE, command: Item.COMMAND_SELL_ITEM, at: 'reply' });
  App.net.send(Item.MODULE, Item.COMMAND_SELL_ITEM, { baseId: 1001, amount: 2 });
  await game.until(() => player.line === null, 'the line to break');
  await game.until(() => player.line?.isInGame === true, 'the line to come back');
  expect(player.wallet.currencyMap.COPPER).toBe(copper + 200);
  expect(CurrencyMgr.ins.copper).toBe(copper + 200);
});

test('a guest whose new name was sent just before the line broke has it, and is not asked again', async () => {
  await game.login({ stages: ['guest'] });
  await game.untilSeen('CreateRoleWin');
  await game.until(() => !!App.gui.getUI(CreateRoleWin)?.input.text, 'a name');
  world.cuts.push({ module: Player.MODULE, command: Player.COMMAND_VISITOR_MIDIFY, at: 'reply' });
  game.tap('CreateRoleWin/enterBtn');
  await game.untilGone('CreateRoleWin');
  expect(PlayerModule.ins.name).toBe(game.player.name);
});

test('data that comes again after a reconnection is not shown as a gain of power', async () => {
  await game.login();
  const gain = vi.spyOn(FightChangeScene, 'showEffectWin');
  game.player.line?.cut();
  await game.until(() => game.player.line?.isInGame === true, 'the line to come back');
  await game.pass(1000);
  expect(gain).not.toHaveBeenCalled();
});

test('a privilege whose push was lost with the line counts after the reconnection', async () => {
  await game.login();
  vi.spyOn(ImmortalModule.ins, 'getPrivileges').mockReturnValue([{ id: 7501, endTime: -1 }]);
  world.cuts.push({ module: Item.MODULE, command: Item.COMMAND_GET_ITEMS, at: 'reply' });
  App.net.send(Item.MODULE, Item.COMMAND_GET_ITEMS);
  await game.until(() => game.player.line === null, 'the line to break');
  await game.until(() => game.player.line?.isInGame === true, 'the line to come back');
  expect(PrivilegeMgr.get(7501)?.id).toBe(7501);
});

test('a server that does not answer leaves the player at the choice, with a notice and a new try', async () => {
  await game.launch();
  const tips = recordTips();
  const open = GameSocket.open;
  GameSocket.open = () => new LocalSocket(null);
  game.ms(1000);
  await game.tapWhenSeen('UpdateNoticeWin/closeBtn');
  game.ms(1000);
  game.tap('enterBtn');
  await game.until(() => tips.toasts.length > 0, 'a word');
  GameSocket.open = open;
  game.ms(5000);
  game.tap('enterBtn');
  await seen(StoryComicScene);
  // The duel of the comic is skipped here, as another test plays it.
  StoryComicScene.playBattle = (onEnd) => {
    App.timer.callLater(null, onEnd);
    return true;
  };
});

test('the background picture is loaded once for all scenes of the login, and dropped after the last', async () => {
  world.createPlayer('player.1_3', '叶逢秋', 1001);
  const background = () => App.loader.get(LOGIN_BACKGROUND, SpriteFrame);
  // Launched in mini mode, where no earlier scene keeps the picture loaded.
  await game.launch('mini');
  const first = background();
  LoginModel.ins.enterGame();
  await seen(LoadingScene);
  expect([first === null, background() === first]).toEqual([false, true]);
  await game.until(() => !LoadingScene.showing(), 'the loading scene to go');
  expect(background()).toBeNull();
});

test('when a server never answers a step of the login, the player is offered a restart', async () => {
  world.createPlayer('player.1_3', '叶逢秋', 1001);
  world.cuts.push({ module: Account.MODULE, command: Account.COMMAND_LOGIN, at: 'silence' });
  await game.launch();
  const tips = recordTips();
  LoginModel.ins.enterGame();
  await game.until(() => tips.alerts.length > 0, 'the alert');
  expect(tips.alerts).toEqual(['服务器没有回应，请重新进入游戏']);
});

test('the offer to restart closes when the server answers after all', async () => {
  await game.login();
  world.cuts.push({ module: Account.MODULE, command: Account.COMMAND_RELOGIN, at: 'silence' });
  world.cutLines();
  await game.untilSeen('ConfirmWin/服务器没有回应，请重新进入游戏');
  world.cutLines();
  await game.untilGone('ConfirmWin');
  expect(game.player.line?.isInGame).toBe(true);
});

test('a player who is sent away for maintenance reads of it until the restart, not of the lost line', async () => {
  await game.login();
  const tips = recordTips();
  game.player.line?.push(Account.MODULE, Account.STOP_SERVER, null);
  await game.until(() => tips.alerts.length > 0, 'the notice');
  GameSocket.open = () => new LocalSocket(null);
  world.cutLines();
  await game.pass(20_000);
  expect([new Set(tips.alerts).size, tips.alerts[0], tips.isNetOpen]).toEqual([
    1,
    expect.stringContaining('例行维护'),
    false,
  ]);
});

test('several quick taps make one role', async () => {
  await game.launch();
  const tips = recordTips();
  NetMgr.ins.connect('game.test', 1, () => {});
  await game.until(() => NetMgr.ins.connection.connected, 'the line');
  CreateRoleScene.openUI(() => {});
  await game.until(() => !!App.gui.getUI(CreateRoleScene)?.input.text, 'a name');
  const button = game.node('createBtn');
  for (let press = 0; press < 2; press++) button.event(NodeEvent.TOUCH_END, { currentTarget: button });
  await game.until(() => world.playersOf('player').length > 0, 'the role');
  game.ms(500);
  expect(tips.toasts).toEqual([]);
});

test('a banned player is told until when, and offered a fresh start', async () => {
  const player = world.createPlayer('player.1_3', '叶逢秋', 1001);
  player.bannedUntil = world.now() + 86_400_000;
  await game.launch();
  const tips = recordTips();
  LoginModel.ins.enterGame();
  await game.until(() => tips.alerts.length > 0, 'the alert');
  expect(tips.alerts[0]).toContain('账号被封禁,将于');
  vi.useFakeTimers();
  tips.confirm();
  vi.advanceTimersByTime(200);
  vi.useRealTimers();
  expect(HostPage.reload).toHaveBeenCalledOnce();
});

import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { AssetManager } from '#engine/assets/AssetManager';
import { pageGlobals } from '#engine/host/HostPage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import type { Node, Point } from '#engine/scene/Node';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { Logger } from '#framework/Logger';
import { LogTag } from '#framework/LogTag';
import { createFirstScene } from '#framework/launch/firstScene';
import { GameLaunch } from '#framework/launch/GameLaunch';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { GREETINGS_AFTER_MS } from '#login/flow/EnterGameMgr';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { LoginHooks } from '#login/LoginHooks';
import { LoginModel } from '#login/servers/LoginModel';
import { GameSocket } from '#net/GameSocket';
import { type Content, contentOf } from '#sandbox/content/contentOf';
import { acceptPlayer, world } from '#sandbox/game/acceptPlayer';
import type { Player } from '#sandbox/game/Player';
import { LocalSocket } from '#test/LocalSocket';
import { runningTest } from '#test/runningTest';
import { CBasePanel } from '#ui/base/CBasePanel';
import { SuperText } from '#ui/text/SuperText';
import { registerContributions } from '../../src/contributions';
// Loaded beforehand: the game's clock would run out while the test runner reads it.
import '../../src/gameContributions';
import { findShown } from './findShown';
import { middleOnScreen } from './middleOnScreen';

const FRAME_MS = 1000 / 60;
/** How long a message of the server is on its way. */
export const WAY_MS = Number(process.env.WAY_MS ?? 50);
/** A minute of the game's own time. */
const MOST_FRAMES = 3600;
const MOST_FRAMES_TO_APPEAR = 60;
/** Every play begins on a Wednesday, at ten in the morning. */
const START = new Date(2026, 5, 10, 10).getTime();
const ADDRESS = 'http://127.0.0.1/';
/** User, agent and server as the local channel gives them. */
const ACCOUNT = 'player.1_3';

export interface LoginOptions {
  stages?: readonly string[];
  /** Whether the idle battle runs. Without it waiting brings nothing, and every boss may be challenged at once. */
  idleBattle?: boolean;
  /** An entry of the sandbox's channels: "mini" has videos, invitations and the hosts' rewards. */
  channel?: string;
  /** Gets the server's end of each line, when something has to stand between client and world. */
  accept?: typeof acceptPlayer;
}

/**
 * Plays the real client without a screen, against the local world in the same process. Time stands still
 * unless it is stepped: by `frames` and `ms`, or by whatever waits.
 */
export class GameDriver {
  /** The role on the server's side: give it things, or push to it. */
  player!: Player;
  /** A play of many minutes may take longer frames, as a slow phone does. */
  frameMs = FRAME_MS;
  /** How far the device's clock is ahead of the right time. */
  deviceAheadMs = 0;
  private now = START;
  private restedMs = 0;
  private greetedAt = 0;
  /** Requests that the world has not answered yet. */
  private fetching = 0;
  /** What the server has sent and the client has not got yet. As jobs, each would make the world tell its time. */
  private readonly onTheirWay: { arrival: number; deliver: () => void }[] = [];
  /** Pictures, figures and sounds are kept: they never change, and making them anew is half the work of a login. */
  private readonly kept = new Map<string, Content>();

  /** A world without roles, whose clock moves with the frames. `login` begins with it. */
  resetWorld(): void {
    this.greetedAt = 0;
    this.frameMs = FRAME_MS;
    this.now = START;
    this.deviceAheadMs = this.restedMs = 0;
    this.onTheirWay.length = 0;
    world.reset(() => Math.floor(this.now));
  }

  /** Launches the client up to the choice of a server. */
  async launch(channel = 'local', accept = acceptPlayer): Promise<void> {
    hostSources.now = () => this.now + this.deviceAheadMs;
    hostSources.steady = () => this.now - this.restedMs;
    pageGlobals.cdn = ADDRESS;
    pageGlobals.appIdName = channel;
    HttpRequest.fetch = (address) => this.fetchFromWorld(address);
    const carry = (deliver: () => void) => this.onTheirWay.push({ arrival: world.now() + WAY_MS, deliver });
    GameSocket.open = () => new LocalSocket(accept, WAY_MS ? carry : undefined);
    registerContributions();
    // A launch has much to tell; no test wants to hear it.
    const { init } = Logger;
    Logger.init = () => Logger.setTags(LogTag.Error);
    try {
      const scene = createFirstScene();
      Director.ins.runScene(scene);
      let isLaunched: boolean | undefined;
      void scene.getComponent(GameLaunch)?.launched.then((result) => {
        isLaunched = result;
      });
      await this.until(() => isLaunched !== undefined, 'the client to launch');
      if (!isLaunched) throw new Error('The client did not launch');
    } finally {
      Logger.init = init;
    }
    // The downloader spreads its requests by the host's clock, which runs on while the game's stands still.
    AssetManager.downloader.maxRequestsPerFrame = Number.POSITIVE_INFINITY;
    await this.until(() => !LoginModel.ins.isEmpty, 'the server list');
    await LoginHooks.loadGame?.();
  }

  /** Enters the game with a role that exists already: a new one, or one in these stages of the sandbox. */
  async login(options: LoginOptions = {}): Promise<void> {
    this.resetWorld();
    this.player = world.createPlayer(ACCOUNT, '沈孤鸿', 1001, options.stages ?? []);
    await this.enter(options);
  }

  /** Launches the client and enters the world as it is. After `resetGame` this is the same role on another device. */
  async enter({ idleBattle = false, channel, accept }: LoginOptions = {}): Promise<void> {
    await this.launch(channel, accept);
    HangBattleMgr.ins.closeHang = !idleBattle;
    // Players have no debug button, and it would cover some of theirs.
    EnterGameSteps.fill({ openDebugButton: () => {} });
    LoginModel.ins.enterGame();
    await this.until(() => ModuleMgr.ins.isInit && this.player.line?.isInGame === true, 'the player to be in the game');
    await this.until(() => this.sees('MainBottomAreaScene'), 'the main scene');
    this.greetedAt = this.now + GREETINGS_AFTER_MS;
    if (idleBattle) await this.until(() => HangBattleMgr.ins.clientBattle?.isEnd === false, 'the idle battle');
  }

  /** Opens a function of the game by its UI id, as its menu button does, and waits until something new is shown. */
  async open(uiId: string, args?: unknown): Promise<void> {
    const before = App.gui.layerImlp.ui_nodes.size;
    MainUIMgr.ins.openFun(uiId, args);
    await this.until(() => App.gui.layerImlp.ui_nodes.size > before, `"${uiId}" to open`);
    // Opened views fill themselves on the frame after they are shown.
    this.frames(2);
  }

  /** Waits for the window that shows what was won, and taps it away, after the great arts that it celebrates. */
  async closeRewards(): Promise<void> {
    const hint = 'RewardListScene/hintTF';
    const celebration = 'MartialArtsGetJueXueScene/clickBox';
    await this.until(() => {
      if (this.sees(celebration)) this.tap(celebration);
      return this.sees(hint);
    }, 'the rewards to be shown');
    this.tap(hint);
    await this.until(() => !this.sees('RewardListScene'), 'the rewards to go');
  }

  frames(count = 1): void {
    for (let i = 0; i < count; i++) {
      this.now += this.frameMs;
      world.tick();
      this.deliver();
      Director.ins.step(this.frameMs / 1000);
    }
  }

  ms(duration: number): void {
    this.frames(Math.ceil(duration / this.frameMs));
  }

  /** Like `ms`, but replies and files arrive meanwhile. */
  async pass(duration: number): Promise<void> {
    for (let left = duration; left > 0; left -= this.frameMs) await this.frameWithAnswers();
  }

  /** Lets hours or days pass without their frames. The world does what falls due, and the client hears of it. */
  async skip(durationMs: number): Promise<void> {
    const end = this.now + durationMs;
    // The greetings belong to the day of the login; on a later one they would all come.
    if (end > this.greetedAt) await this.pass(this.greetedAt - this.now);
    this.now = Math.max(this.now, end);
    world.passTime(0);
    this.deliver();
    await new Promise((resolve) => setImmediate(resolve));
    this.frames(2);
  }

  /** As `skip`, but the whole device sleeps, and its steady clock with it. Then the player looks at the game again. */
  async sleep(durationMs: number): Promise<void> {
    GameLaunch.onHide();
    this.restedMs += durationMs;
    this.now += durationMs;
    world.passTime(0);
    this.deliver();
    GameLaunch.onShow();
    await this.pass(WAY_MS + 50);
  }

  /** Steps frames until the condition holds. Answers and files take no time of the game, even on a busy machine. */
  async until(condition: () => boolean, what: string): Promise<void> {
    for (let i = 0; i < MOST_FRAMES; i++) {
      if (condition()) return;
      await this.frameWithAnswers();
    }
    throw new Error(`Waited a minute for ${what}. Shown: ${[...App.gui.layerImlp.ui_nodes.keys()].join(', ') || '-'}`);
  }

  /** Waits until the client has all that the world has sent, and the answers to what its models asked upon that. */
  untilAnswered(): Promise<void> {
    return this.until(() => this.onTheirWay.length === 0, 'the last answer');
  }

  untilSeen(path: string): Promise<void> {
    return this.until(() => this.sees(path), path);
  }

  untilGone(path: string): Promise<void> {
    return this.until(() => !this.sees(path), `${path} to go`);
  }

  sees(path: string): boolean {
    return findShown(Director.ins.root, path.split('/')) !== null;
  }

  /** The topmost node of that name that can be seen; a path such as "EmailWin/closeBtn" names its parents as well. */
  node(path: string): Node {
    const found = findShown(Director.ins.root, path.split('/'));
    if (found) return found;
    throw new Error(`No "${path}" can be seen. Shown: ${[...App.gui.layerImlp.ui_nodes.keys()].join(', ') || '-'}`);
  }

  /** The text of a label, or of the first one in it. */
  text(path: string): string {
    return this.node(path).getComponentInChildren(Label)?.text ?? '';
  }

  /** A rich text with its tags. */
  markup(path: string): string | undefined {
    return this.node(path).getComponent(SuperText)?.text;
  }

  /** Once no view moves, presses the middle of a node with a finger: whatever covers it gets the tap instead. */
  tap(path: string): void {
    for (let i = 0; i < MOST_FRAMES && App.gui.layerImlp.ui_animing.size > 0; i++) this.frames(1);
    for (let i = 0; i < MOST_FRAMES_TO_APPEAR && !isThere(this.node(path)); i++) this.frames(1);
    this.tapCalmly(middleOnScreen(this.node(path)));
  }

  /** Never makes it the second of two quick taps, which a window that has just opened or closed would swallow. */
  tapCalmly(at: Point): void {
    while (TouchInput.ins.isUnmeant(at.x, at.y)) this.frames(1);
    this.tapAt(at);
  }

  async tapWhenSeen(path: string): Promise<void> {
    await this.untilSeen(path);
    this.tap(path);
  }

  /** A long press. */
  hold(path: string, durationMs: number): void {
    const { x, y } = middleOnScreen(this.node(path));
    TouchInput.ins.start(x, y);
    this.ms(durationMs);
    TouchInput.ins.end(x, y);
    this.frames(1);
  }

  /** Taps at once, even if that makes it the second of two quick taps. */
  tapAt(at: Point): void {
    TouchInput.ins.start(at.x, at.y);
    this.frames(1);
    TouchInput.ins.end(at.x, at.y);
    this.frames(1);
  }

  private deliver(): void {
    for (let next = this.onTheirWay[0]; next && next.arrival <= world.now(); next = this.onTheirWay[0]) {
      this.onTheirWay.shift();
      next.deliver();
    }
  }

  private async frameWithAnswers(): Promise<void> {
    const { number } = runningTest;
    this.frames(1);
    do await new Promise((resolve) => setImmediate(resolve));
    while (this.fetching > 0 || AssetManager.downloader.isBusy);
    if (runningTest.number !== number) await new Promise(() => {});
  }

  private async fetchFromWorld(address: string): Promise<Response> {
    this.fetching++;
    try {
      const url = new URL(address, ADDRESS);
      const content = this.kept.get(url.href) ?? (await contentOf(url));
      if (content && url.pathname.startsWith('/remote/')) this.kept.set(url.href, content);
      if (!content) return new Response(null, { status: 404 });
      return new Response(content.body as BodyInit, { headers: { 'content-type': content.type } });
    } finally {
      this.fetching--;
    }
  }
}

/** False while its view has not been filled, or has not begun to fade in: a finger would go through it. */
function isThere(node: Node | null): boolean {
  for (let each = node; each; each = each.parent) {
    if (each.alpha === 0 || each.getComponent(CBasePanel)?.__nxIsInit === false) return false;
  }
  return true;
}

export const game = new GameDriver();

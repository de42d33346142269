import { Host } from '#engine/host/Host';
import { HostPage, pageGlobals } from '#engine/host/HostPage';
import { Component } from '#engine/scene/Component';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '../App';
import { AudioMgr } from '../audio/AudioMgr';
import { hostSources } from '../core/hostSources';
import { STween } from '../core/STween';
import { AppInfo } from '../device/AppInfo';
import { AllABTable } from '../loader/AllABTable';
import { DownloaderPatch } from '../loader/DownloaderPatch';
import { TimerMgr } from '../time/TimerMgr';
import { createCoreServices } from './coreServices';
import { HotUpdateMgr } from './HotUpdateMgr';
import { LaunchHooks } from './LaunchHooks';
import { Stage } from './Stage';
import { TimerComp } from './TimerComp';

const START_FRAME_RATE = 30;

/** Starts the client in a fixed order and then opens the login. A component of the first scene. */
export class GameLaunch extends Component {
  /** True after the first launch, as the client starts only once, even if its first scene is loaded again. */
  static isLaunched = false;

  /** Parent of the battle rooms and of everything else in the world. */
  game!: Node;
  /** The root of the UI. */
  gui!: Node;
  /** Shown until the game is ready; null after that. */
  firstNode: Node | null = null;
  /** Settles when the launch has ended: true if the login has started, false if the launch has failed. */
  launched: Promise<boolean> = Promise.resolve(false);

  override onLoad(): void {
    if (GameLaunch.isLaunched) return;
    GameLaunch.isLaunched = true;
    this.launched = this.launch();
  }

  async initFramework(): Promise<boolean> {
    this.enabled = false;
    const isReady = await GameLaunch.init(this);
    this.enabled = true;
    return isReady;
  }

  startLogic(): void {
    LaunchHooks.startLogin?.();
  }

  /** Creates every service. False if that has failed: the player has been told the reason, and can try again. */
  static async init(root: GameLaunch): Promise<boolean> {
    const startedAt = hostSources.now();
    Director.ins.frameRate = START_FRAME_RATE;
    App.root = root;
    createCoreServices();
    LaunchHooks.loadingPush?.('subpackage_success');
    App.log.login('start:进入代码世界，开始...');
    App.persist = new Node('frameworkPersistNode');
    Director.ins.addPersistRootNode(App.persist);
    App.log.login('1.进入首包模式...');
    try {
      LaunchHooks.openSplash?.();
      App.log.login('2.加载配置...');
      await App.config.loderConfig();
      App.log.log(`加载配置耗时：${hostSources.now() - startedAt}`);
      if (!App.config.initSuccess) return GameLaunch.fail();
      GameLaunch.assemble();
      await AllABTable.init();
      LaunchHooks.loadingPush?.('loadEnd_HotUpdate');
      if (LaunchHooks.createTips) App.tips = LaunchHooks.createTips();
    } catch (error) {
      App.log.error(error);
      return GameLaunch.fail();
    }
    App.log.init(App.config.isDebug);
    GameLaunch.followHost();
    if (Host.onNative && HotUpdateMgr.ins.checkNeedUpdate()) await LaunchHooks.updateApp?.();
    App.log.log(`end:框架初始化完毕，总时长：${hostSources.now() - startedAt}`);
    App.log.login('框架初始化完毕,开始登录流程！');
    return true;
  }

  /** Creates the services that need the configuration, each after those that it needs itself. */
  static assemble(): void {
    if (!LaunchHooks.createGui) throw new Error('GameLaunch: no contribution makes the UI');
    App.appInfo = new AppInfo();
    App.log.login('-引擎修改...');
    DownloaderPatch.init();
    App.timer = App.persist.addComponent(TimerComp).timer;
    App.gui = LaunchHooks.createGui(App.root.gui);
    App.stage = App.gui.uiRoot.addComponent(Stage).init(App.gui.topLayer);
    App.audio = App.persist.addComponent(AudioMgr).load();
    App.Tween = STween;
    STween.Timer = App.timer;
  }

  static onShow(): void {
    App.audio.resumeAll();
    Director.ins.resume();
    Director.ins.resumeLoop();
    TimerMgr.start();
    App.appInfo.appOnShow();
  }

  static onHide(): void {
    App.audio.pauseAll();
    Director.ins.pause();
    Director.ins.pauseLoop();
    App.appInfo.appOnHide();
  }

  private async launch(): Promise<boolean> {
    const isReady = await this.initFramework();
    if (isReady) this.startLogic();
    return isReady;
  }

  private static followHost(): void {
    const director = Director.ins;
    director.on(Director.EVENT_SHOW, GameLaunch, GameLaunch.onShow);
    director.on(Director.EVENT_HIDE, GameLaunch, GameLaunch.onHide);
    director.on(Director.EVENT_RESIZE, App.appInfo, App.appInfo.appOnScreenResize);
    HostPage.whenOnline(() => App.appInfo.appOnNetworkStatusChange(true, 'unknown'));
    pageGlobals.appOnShow = GameLaunch.onShow;
    pageGlobals.appOnHide = GameLaunch.onHide;
  }

  private static fail(): false {
    App.log.login('初始化失败，请重新进入游戏');
    HostPage.alert('请检查网络，初始化失败，请重新进入游戏');
    HostPage.offerRetry('游戏没能启动，请检查网络', '重新进入');
    return false;
  }
}

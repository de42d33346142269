import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { lateModel } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { LocalSettings } from '#model/settings/LocalSettings';
import { TestLoginScene } from '../account/view/TestLoginScene';
import { ChannelBaseModel } from '../channel/ChannelBaseModel';
import { ChannelReportType } from '../channel/ChannelReportType';
import { SdkFacade } from '../channel/SdkFacade';
import { CreateRoleWin } from '../role/view/CreateRoleWin';
import { ChooseServerScene } from '../servers/view/ChooseServerScene';
import { EnterGameSteps } from './EnterGameSteps';
import { LoginLoads } from './LoginLoads';
import { LoadingScene } from './view/LoadingScene';
import { SplashView } from './view/SplashView';

export const GREETINGS_AFTER_MS = 1500;
const FRAME_RATE_AFTER_MS = 2000;

/** Turns a client that has logged in into a running game, once in a run. */
@SingletonM
export class EnterGameMgr extends Listener {
  declare static readonly ins: EnterGameMgr;

  enterGame(): void {
    ChannelBaseModel.ins.reportData(ChannelReportType.REPORT_LOGIN);
    this.init();
    this.openGameUI();
  }

  init(): void {
    LocalSettings.init();
    EnterGameSteps.run('createNoticeBanner');
    EnterGameSteps.run('createTaskBanner');
    EnterGameSteps.run('startPowerSaving');
    EnterGameSteps.run('prepareVipService');
    PrivilegeMgr.ins.init();
    EnterGameSteps.run('noteOpenFunctions');
  }

  openGameUI(): void {
    LaunchHooks.loadingPush?.('OPEN_MainComScene');
    AttributeMgr.ins.check(AttrSourceType.ALL, false);
    ChooseServerScene.closeUI();
    TestLoginScene.closeUI();
    this.openMainScene();
    EnterGameSteps.run('openDebugButton');
    const uncovering = EnterGameSteps.run('startIdleBattle');
    EnterGameSteps.run('checkGuide');
    EnterGameSteps.run('openClickLayer');
    // On a slow phone, the first greeting opens only then.
    void Promise.resolve(uncovering).then(() => this.calmHand());
    App.timer.once(FRAME_RATE_AFTER_MS, this, this.afterTimerHandler);
    App.timer.once(GREETINGS_AFTER_MS, this, this.openWinAfterEnteringTheGame);
  }

  /** Sets the frame rate that the player has chosen. While the game starts up it is 30, to spare the device. */
  afterTimerHandler(): void {
    App.appInfo.setFrameRate(LocalSettings.isFastFrame ? 60 : 30);
    void LoadingScene.left().then(() => LoginLoads.run('later'));
  }

  openWinAfterEnteringTheGame(): void {
    // A guest is asked for a figure and a name of their own.
    if (PlayerModule.ins.vo.visitor) CreateRoleWin.openUI();
    if (EnterGameSteps.has('openOfflineReward')) EnterGameSteps.run('openOfflineReward', () => this.greet());
    else this.greet();
    EnterGameSteps.run('checkSidebarGift');
  }

  private greet(): void {
    if (SdkFacade.checkFlag(ChannelFlag.SH_ON)) return;
    this.calmHand();
    EnterGameSteps.runGreetings();
  }

  /** Greetings hold presents, which the hand must not lead away from. */
  private calmHand(): void {
    lateModel('GuideMgr')?.noteTouch(true);
  }

  /** Opens the main scene. The idle battle uncovers the screen when it is ready; without one it is uncovered here. */
  private openMainScene(): void {
    LoadingScene.coverGame();
    EnterGameSteps.run('openMainScene');
    if (EnterGameSteps.has('startIdleBattle')) return;
    LoadingScene.closeUI();
    SplashView.close();
    RewardShowModule.Resume();
  }
}

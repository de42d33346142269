import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { reloadGame } from '#framework/device/reloadGame';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { NetMgr } from '#net/NetMgr';
import { LOMgr } from '#tables/core/LOMgr';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { AccountNetCmd } from '../account/AccountNetCmd';
import { LoginBtnWin } from '../account/view/LoginBtnWin';
import { TestLoginScene } from '../account/view/TestLoginScene';
import { WebSideScene } from '../account/view/WebSideScene';
import { SdkFacade } from '../channel/SdkFacade';
import { LoginHooks } from '../LoginHooks';
import { LoginInitTask } from '../report/LoginInitTask';
import { CreateRoleScene } from '../role/view/CreateRoleScene';
import { StoryComicScene } from '../role/view/StoryComicScene';
import { LoginModel } from '../servers/LoginModel';
import { ChooseServerScene } from '../servers/view/ChooseServerScene';
import { ServerListWin } from '../servers/view/ServerListWin';
import { UpdateNoticeWin } from '../servers/view/UpdateNoticeWin';
import { askUntilAnswered } from './askUntilAnswered';
import { GameSettingTask } from './GameSettingTask';
import { LoadDescriptTask } from './LoadDescriptTask';
import { LoadTablesTask } from './LoadTablesTask';
import { LoginLoads } from './LoginLoads';
import { MustResLoadTask } from './MustResLoadTask';
import { LoadingScene } from './view/LoadingScene';

const LOGIN_WINDOWS = [
  TestLoginScene,
  LoginBtnWin,
  ChooseServerScene,
  ServerListWin,
  UpdateNoticeWin,
  CreateRoleScene,
] as const;
const SIGNAL_BACK_MS = 1000;
/** This many tries take about as long as a lost line to the server is tried. */
const MOST_LOADS = 8;

/** From the end of the launch to the moment in which the models have the player's data. */
export class LoginFlowTasksMgr {
  /** Prepares what every login needs, and opens the kind of login that the channel wants. */
  static async initTasks(): Promise<void> {
    LaunchHooks.loadingPush?.('FLOW_GAME_START');
    LoginInitTask.run();
    const ready = LoginFlowTasksMgr.loadLogin();
    const hasOwnWindow = !SdkFacade.gameid || SdkFacade.checkFlag(ChannelFlag.NOSDKLOGIN);
    const hasLoginBtn = SdkFacade.checkFlag(ChannelFlag.SHOW_LOGIN_BTN);
    // Begun now, so that the channel's answer and the server list travel at the same time as the pictures.
    if (!hasOwnWindow && !hasLoginBtn) LoginModel.ins.sdkLogin(ready);
    await ready;
    WebSideScene.openUI();
    if (hasOwnWindow) TestLoginScene.openUI();
    else if (hasLoginBtn) LoginBtnWin.openUI();
  }

  /** Runs when the line to the chosen server is open, and leads from there into the game. */
  static async loginFlow(): Promise<void> {
    try {
      // The server is asked about the player while the game's code is loaded.
      const loading = LoginHooks.loadGame?.();
      await LoadDescriptTask.run();
      await LoginFlowTasksMgr.checkPlayer();
      if (LoginModel.ins.hasAccout) LoginFlowTasksMgr.showLoading();
      if ((await loading) === false) {
        // Some browsers don't load a script again that has failed, so the whole page is loaded anew.
        App.tips.alert('游戏内容没能载入，请检查网络后重试', '', reloadGame);
        return;
      }
      if (!LoginModel.ins.hasAccout) {
        await LoginFlowTasksMgr.createRole();
        LoginFlowTasksMgr.showLoading();
      }
      await LoginFlowTasksMgr.loadGameData();
      if (!LOMgr.ins.isInit) {
        App.tips.alert('游戏数据没能载入，请检查网络后重试', '', reloadGame);
        return;
      }
      await LoginFlowTasksMgr.enter();
    } catch (error) {
      // No caller handles an error of this flow. Without a notice the player would look at one picture for ever.
      ErrorHook.report(error, 'login');
      App.tips.alert('登录失败，请重新进入游戏', '', reloadGame);
    }
  }

  /** Loads what the login's views are made of. */
  private static async loadLogin(): Promise<void> {
    await LoginLoads.run('launch');
    // The error texts may be in the merged files, which have just arrived.
    void NetMgr.ins.loadErrorCode();
    GameSettingTask.run();
    await LoadingScene.preload();
    LaunchHooks.loadingPush?.('PreLoadScene_END');
  }

  /** Tries again for some time if the tables are missing, as the signal may come back. Nothing else is worth a wait. */
  private static async loadGameData(): Promise<void> {
    // For a new player most of this has been loaded behind the comic and the choice of a figure.
    await MustResLoadTask.run();
    for (let loads = 1; !LOMgr.ins.isInit && loads < MOST_LOADS; loads++) {
      await TimeWaitFor.WaitForMS(SIGNAL_BACK_MS);
      await MustResLoadTask.run();
    }
  }

  private static async checkPlayer(): Promise<void> {
    const hasRole = await askUntilAnswered(() => AccountNetCmd.ins.checkAccount());
    App.log.login('login:2.检测当前是否有角色-end');
    LaunchHooks.loadingPush?.('CHECK_PLAYER');
    LoginModel.ins.hasAccout = hasRole;
    LoginModel.ins.hasCreateRole = pageGlobals.hasCreateRole = !hasRole;
  }

  private static showLoading(): void {
    for (const window of LOGIN_WINDOWS) WindowMgr.removePopUp(window);
    LoadingScene.openUI();
  }

  private static async createRole(): Promise<void> {
    if (SdkFacade.checkFlag(ChannelFlag.OPEN_MANHUA)) await StoryComicScene.openUI();
    await new Promise<void>((resolve) => CreateRoleScene.openUI(resolve));
  }

  private static async enter(): Promise<void> {
    ModuleMgr.ins.init();
    LaunchHooks.loadingPush?.('GameServerLogin_start');
    App.log.login(' -1 登录服务器-开始');
    // The tables are decoded while the server looks up the player.
    void LoadTablesTask.decodeWhile(() => !ModuleMgr.ins.isInit);
    if (await askUntilAnswered(LoginFlowTasksMgr.logIn)) App.log.login(' -3 即将进入游戏世界');
  }

  /** Logs in and asks for the login data, in one question, as a new line doesn't know the player. False: refused. */
  private static async logIn(): Promise<boolean> {
    if (!(await AccountNetCmd.ins.login())) return false;
    App.log.login(' -1 登录服务器-成功');
    App.log.login(' -2 请求登录下发数据-开始');
    LaunchHooks.loadingPush?.('GetLoginInfo_Start');
    if (!(await AccountNetCmd.ins.getStartLoginInfo())) return false;
    LaunchHooks.loadingPush?.('GetLoginInfo_END');
    App.log.login(' -2 请求登录下发数据-成功');
    return true;
  }
}

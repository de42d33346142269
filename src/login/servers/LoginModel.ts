import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { offered } from '#model/lateModel';
import { ConnectResult, NetMgr } from '#net/NetMgr';
import { ChannelSession } from '../channel/ChannelSession';
import { SdkFacade } from '../channel/SdkFacade';
import type { ServerVo } from '../channel/ServerListContent';
import { LoginHooks } from '../LoginHooks';
import { ChooseServerMsg } from './ChooseServerMsg';
import { ServerListModel } from './ServerListModel';

declare module '#model/lateModel' {
  interface Managers {
    LoginModel: LoginModel;
  }
}

const FIRST_REFETCH_MS = 1000;
const LONGEST_REFETCH_MS = 10_000;
const BUSY = '服务器繁忙，请稍后再试~';

/** The way from the channel's login to the line with the chosen server. */
@offered('LoginModel')
@SingletonM
export class LoginModel extends ServerListModel {
  declare static readonly ins: LoginModel;

  /** The account has a role on the server; the spelling is shared with other code. */
  hasAccout = false;
  /** A role has to be created now. */
  hasCreateRole = false;
  private _isEnterGame = false;
  private refetchMs = FIRST_REFETCH_MS;

  /** What follows opens views: it waits until they are `ready`. */
  sdkLogin(ready: Promise<void> = Promise.resolve()): void {
    LaunchHooks.loadingPush?.('SDK_LOGIN');
    ChannelSession.viewsReady = ready;
    SdkFacade.login(this, () => void ready.then(() => this.loginSuccFun()));
  }

  /** The channel has logged in and asked for the servers. */
  loginSuccFun(): void {
    LaunchHooks.loadingPush?.('SDK_LOGIN_success');
    this.onServerListReceive();
    this.autoEnterGame();
    this.updateModel(ChooseServerMsg.SERVER_INFO_UPDATE);
  }

  /** Fetches the servers again. */
  getServerInfoC2S(): void {
    App.timer.clear(this, this.getServerInfoC2S);
    SdkFacade.getServerList(this, this.onServerListRefetched);
  }

  /** Takes the fetched list in; without one, finds a way on. */
  onServerListReceive(): void {
    if (SdkFacade.serverList) {
      LaunchHooks.loadingPush?.('GetServerList_success');
      this.refetchMs = FIRST_REFETCH_MS;
      this.initData(SdkFacade.serverList);
      return;
    }
    const { canChoose, selectServer } = this;
    // It also tells who has nothing to choose from that there is no line.
    if ((canChoose || !selectServer) && !LoginHooks.isServerChoiceOpen?.()) LoginHooks.openServerChoice?.();
    if (!selectServer) this.refetchLater();
    else if (!canChoose && selectServer.states !== 'MAINTENANCE') this.autoEnterGame();
  }

  /** Enters the server at once, or lets the player choose. */
  autoEnterGame(): void {
    if (!this.vo) return;
    const isAtOnce = this.checkAutoEnterGame() || !this.canChoose;
    // Where none can be entered, every channel shows the choice: it says so, and a press there asks for a new list.
    if (isAtOnce && this.selectServer?.address) this.enterGame();
    else if (LoginHooks.isServerChoiceOpen?.()) this.updateModel(ChooseServerMsg.INIT_SERVER_INFO);
    else LoginHooks.openServerChoice?.();
  }

  enterGame(): void {
    const [host, port] = this.selectServer?.address?.split(':') ?? [];
    if (!host) {
      App.tips.toast('请选择服务器');
      return;
    }
    if (this._isEnterGame) return;
    this.setEntering(true);
    App.timer.clear(this, this.getServerInfoC2S);
    NetMgr.ins.connect(host, Number.parseInt(port ?? '', 10) || 0, (result) => this.socketComplete(result));
  }

  /** The player waits for the server to let them in; false again when it could not be reached. */
  get isEntering(): boolean {
    return this._isEnterGame;
  }

  /** On the way into a server no other one can be taken: the line and the account must name the same. */
  override setSelectServer(server: ServerVo | null | undefined): boolean {
    if (this._isEnterGame && server !== this.selectServer) {
      App.tips.toast('正在进入江湖，请稍候');
      return false;
    }
    return super.setSelectServer(server);
  }

  socketComplete(result: ConnectResult): void {
    if (result === ConnectResult.CONNECTED) {
      LaunchHooks.loadingPush?.('LINK_SOCKET_SUCCESS');
      LoginHooks.startFlow?.();
      return;
    }
    // Nothing goes on in the background: the player's next press makes a connection of its own.
    this.setEntering(false);
    NetMgr.ins.disconnect();
    if (result === ConnectResult.CLOSED) App.tips.alert(BUSY);
    else App.tips.toast(BUSY);
    LoginHooks.openServerChoice?.();
  }

  /** A new player goes straight to the server offered first, where the channel wants it so. */
  checkAutoEnterGame(): boolean {
    if (SdkFacade.checkFlag(ChannelFlag.SH_ON) || !this.checkCanEnterByVersion(false)) return false;
    return !!SdkFacade.channelObj?.autoEnterNewSever && !this.lastLoginServer && !!this.selectServer;
  }

  /** False for a native app that is too old for the channel. */
  checkCanEnterByVersion(showTips = true): boolean {
    const wanted = SdkFacade.channelObj?.curappVersion;
    if (!PlatformInfo.onNative || !wanted) return true;
    const installed = Number(SdkFacade.getModel?.appLoginData?.versionCode) || 0;
    if (installed >= Number(wanted)) return true;
    if (showTips) App.tips.toast('服务器暂未开放，请留意游戏最新动向');
    return false;
  }

  sdkChange(): void {
    SdkFacade.changeAccount();
  }

  private onServerListRefetched(): void {
    // The player is on the way into a server already, or on one: a late list must not change which.
    if (this._isEnterGame) return;
    const hasList = SdkFacade.serverList !== null;
    const chosen = this.selectServer;
    this.onServerListReceive();
    if (!hasList) return;
    // The player may have chosen meanwhile.
    this.selectAgain(chosen);
    if (this.canChoose && LoginHooks.isServerChoiceOpen?.()) this.updateModel(ChooseServerMsg.INIT_SERVER_INFO);
    else this.autoEnterGame();
  }

  private get canChoose(): boolean {
    return SdkFacade.checkFlag(ChannelFlag.CHOOSE_SERVER_ON);
  }

  private refetchLater(): void {
    // The channel has used up its own retries: asked at once, this would be as fast as the address fails.
    App.timer.once(this.refetchMs, this, this.getServerInfoC2S);
    this.refetchMs = Math.min(this.refetchMs * 2, LONGEST_REFETCH_MS);
  }

  private setEntering(isEntering: boolean): void {
    this._isEnterGame = isEntering;
    this.updateModel(ChooseServerMsg.ENTERING_CHANGE);
  }
}

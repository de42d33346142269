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

/** The model of the login, from the channel's login to the line with the chosen server. */
@offered('LoginModel')
@SingletonM
export class LoginModel extends ServerListModel {
  declare static readonly ins: LoginModel;

  /** Whether the account has a role on the server. The odd spelling stays, as outside code uses the name. */
  hasAccout = false;
  /** Whether a role has to be created now. */
  hasCreateRole = false;
  private _isEnterGame = false;
  private refetchMs = FIRST_REFETCH_MS;

  /** Logs in through the channel. What follows opens views, so it waits until `ready` has settled. */
  sdkLogin(ready: Promise<void> = Promise.resolve()): void {
    LaunchHooks.loadingPush?.('SDK_LOGIN');
    ChannelSession.viewsReady = ready;
    SdkFacade.login(this, () => void ready.then(() => this.loginSuccFun()));
  }

  /** Called when the channel has logged in and asked for the servers. */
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

  /** Takes in the server list that was fetched. Without one it goes on with the last list, or asks again later. */
  onServerListReceive(): void {
    if (SdkFacade.serverList) {
      LaunchHooks.loadingPush?.('GetServerList_success');
      this.refetchMs = FIRST_REFETCH_MS;
      this.initData(SdkFacade.serverList);
      return;
    }
    const { canChoose, selectServer } = this;
    // Without a server the choice is opened all the same, as it tells the player that there is no line.
    if ((canChoose || !selectServer) && !LoginHooks.isServerChoiceOpen?.()) LoginHooks.openServerChoice?.();
    if (!selectServer) this.refetchLater();
    else if (!canChoose && selectServer.states !== 'MAINTENANCE') this.autoEnterGame();
  }

  /** Enters the server at once, or lets the player choose. */
  autoEnterGame(): void {
    if (!this.vo) return;
    const isAtOnce = this.checkAutoEnterGame() || !this.canChoose;
    // When no server can be entered, the choice opens on every channel: it tells the player, and a press fetches a new
    // list.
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

  /** True from the press on, also during the game. False again if the server could not be reached. */
  get isEntering(): boolean {
    return this._isEnterGame;
  }

  /** While the player enters a server no other one can be chosen: the line and the account must match. */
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
    // No attempt goes on in the background, as the player's next press makes a connection of its own.
    this.setEntering(false);
    NetMgr.ins.disconnect();
    if (result === ConnectResult.CLOSED) App.tips.alert(BUSY);
    else App.tips.toast(BUSY);
    LoginHooks.openServerChoice?.();
  }

  /** Whether a new player goes straight to the server offered first, as some channels want it. */
  checkAutoEnterGame(): boolean {
    if (SdkFacade.checkFlag(ChannelFlag.SH_ON) || !this.checkCanEnterByVersion(false)) return false;
    return !!SdkFacade.channelObj?.autoEnterNewSever && !this.lastLoginServer && !!this.selectServer;
  }

  /** False when the native app is too old for the channel. */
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
    // While the player enters a server or plays on it, a late list must not change which one is chosen.
    if (this._isEnterGame) return;
    const hasList = SdkFacade.serverList !== null;
    const chosen = this.selectServer;
    this.onServerListReceive();
    if (!hasList) return;
    // The server that the player has chosen meanwhile stays chosen.
    this.selectAgain(chosen);
    if (this.canChoose && LoginHooks.isServerChoiceOpen?.()) this.updateModel(ChooseServerMsg.INIT_SERVER_INFO);
    else this.autoEnterGame();
  }

  private get canChoose(): boolean {
    return SdkFacade.checkFlag(ChannelFlag.CHOOSE_SERVER_ON);
  }

  private refetchLater(): void {
    // The channel has used up its own retries, and an address that fails at once would be asked without a pause.
    App.timer.once(this.refetchMs, this, this.getServerInfoC2S);
    this.refetchMs = Math.min(this.refetchMs * 2, LONGEST_REFETCH_MS);
  }

  private setEntering(isEntering: boolean): void {
    this._isEnterGame = isEntering;
    this.updateModel(ChooseServerMsg.ENTERING_CHANGE);
  }
}

import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import type { ChannelReportType } from './ChannelReportType';
import { ChannelSession } from './ChannelSession';
import type { DataInfo } from './DataInfo';
import { endLogin } from './endLogin';
import type { LaunchOptions } from './minigame/MiniGameHost';
import type { PayInfo } from './PayInfo';
import { readServerList } from './readServerList';
import { type ShareConfig, shareConfig, shareMessage, sharePicture, shareTitle } from './shareConfig';
import { withoutQuery } from './withQuery';

/** Called with the given caller as `this`. */
// biome-ignore lint/suspicious/noExplicitAny: each operation answers with a value of its own
export type ChannelCallback = (...answer: any[]) => void;

export interface ShareOptions {
  inviteCode?: string;
  /** True opens the host's own share; otherwise only the content is prepared. */
  share?: boolean;
}

/** What a host's text check answers: `result` is true when the text may be used. */
export interface TextCheck {
  result: boolean;
  text?: string | undefined;
}

const MOST_RETRIES = 5;
const RETRY_MS = 1000;

/**
 * Base of the channel adapters, each of which serves one host. What a host doesn't offer does nothing here, except that
 * an advertisement counts as watched.
 */
export class ChannelModel {
  /** What the native app's login answered, where there is such an app. */
  appLoginData: { versionCode?: string | number } | null = null;
  protected loginCall: unknown = null;
  protected loginCallBack: ChannelCallback | null = null;
  protected loginCallBackParams: unknown = null;
  /** Failed requests for the server list in this run. The count is never reset. */
  protected _errorCount = 0;
  private _serverCaller: unknown = null;
  private _serverCallback: ChannelCallback | null = null;

  init(caller: unknown, callback?: ChannelCallback | null, argument?: unknown): void {
    callback?.call(caller, argument);
  }

  login(caller: unknown, callback?: ChannelCallback | null, parameters?: unknown): void {
    this.loginCall = caller;
    this.loginCallBack = callback ?? null;
    this.loginCallBackParams = parameters;
    this.getServerList(caller, callback);
  }

  /** The callback gets the newest list that is known at the end, or nothing. */
  getServerList(caller: unknown, callback?: ChannelCallback | null): void {
    this._serverCaller = caller;
    this._serverCallback = callback ?? null;
    if (PlatformInfo.PREVIEW) {
      this.onServerList(App.config.configServerList);
      return;
    }
    LaunchHooks.loadingPush?.('REQUIRE_SERVERLIST');
    const address = this.getServerUrl();
    if (!address) {
      App.log.login('获取服务器列表路径异常!!');
      endLogin('这个渠道没有服务器列表');
      return;
    }
    App.log.login(`请求获取服务器列表::${withoutQuery(address)}`);
    const request = new HttpRequest();
    request.once(HttpRequest.COMPLETE, this, () => this.onServerList(request.data));
    request.once(HttpRequest.ERROR, this, () => this.onServerListError(request.error));
    request.send(address, null, 'get', 'json');
  }

  getServerUrl(): string {
    return `${App.config.cdn}config/serverlist.json?v=${hostSources.now()}`;
  }

  /** Hands the server list on. An adapter may complete it first. */
  serverComp(): void {
    this._serverCallback?.call(this._serverCaller, ChannelSession.serverList);
  }

  verifyRealName(_callback?: ChannelCallback): void {}
  reportData(_kind: ChannelReportType, _data: DataInfo | null): void {}
  buy(_pay: PayInfo, _data: DataInfo, _caller?: unknown, _callback?: ChannelCallback | null): void {}

  playAdvertisement(_id: string, caller: unknown, callback?: ChannelCallback | null): void {
    callback?.call(caller, true);
  }

  share(_caller: unknown, _callback?: ChannelCallback | null, _options?: ShareOptions): void {}
  subscribe(_caller: unknown, _callback?: ChannelCallback | null, _templateId?: string): void {}
  favorite(_first?: unknown, _second?: unknown, _third?: unknown): void {}
  focus(_first?: unknown, _second?: unknown, _third?: unknown): void {}
  copy(_caller: unknown, _callback: ChannelCallback | null, _text: string): void {}
  onlineService(): void {}
  kf(): void {}
  exit(): void {}
  logout(): void {}
  changeAccount(): void {}
  showSdkBall(_isShown: boolean): void {}

  /** Only on hosts with a sidebar: how the game was last shown, and the way to the sidebar. */
  getLaunchOptionsSync?(): LaunchOptions | undefined;

  navigateToScene?(): void;

  msgSecCheck?(text: string, scene: number): Promise<TextCheck | null>;
  sendChatMessage?(channel: unknown, content: string, data: DataInfo): void;
  getVIpImg?(payType: unknown): Promise<string | undefined>;

  get shareCfg(): ShareConfig {
    return shareConfig();
  }

  get shareImg(): string {
    return sharePicture();
  }

  get shareTitle(): string {
    return shareTitle();
  }

  get shareMsg(): string {
    return shareMessage();
  }

  private onServerList(answer: unknown): void {
    const reply = answer as { code?: unknown; content?: unknown } | null;
    const list = Number(reply?.code) === 0 ? readServerList(reply?.content) : null;
    if (!list) {
      this.onServerListFailure();
      return;
    }
    ChannelSession.serverList = list;
    if (list.account) ChannelSession.account.uid = list.account;
    this.verifyRealName();
    this.serverComp();
  }

  private onServerListError(error: unknown): void {
    const reason = withoutQuery(error);
    App.log.login(`获取服务器列表失败：${reason}`);
    if (this._errorCount < MOST_RETRIES) {
      this._errorCount++;
      App.timer.once(RETRY_MS, this, this.getServerList, [this._serverCaller, this._serverCallback]);
      return;
    }
    App.log.login(`多次获取服务器列表失败${reason}`);
    this.onServerListFailure();
  }

  private onServerListFailure(): void {
    App.log.login('获取服务器列表错误');
    this.serverComp();
  }
}

import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { AppInfo } from '#framework/device/AppInfo';
import { lateModel } from '#model/lateModel';
import { type ChannelCallback, ChannelModel, type ShareOptions, type TextCheck } from '../ChannelModel';
import { ChannelReportType } from '../ChannelReportType';
import { ChannelSession } from '../ChannelSession';
import type { DataInfo } from '../DataInfo';
import { endLogin } from '../endLogin';
import { PayGuard } from '../PayGuard';
import type { PayInfo } from '../PayInfo';
import { serverListAddress } from '../serverListAddress';
import { type MiniGameHost, weChatHost } from './MiniGameHost';
import { publisherSdk, type SdkAnswer, trackingSdk } from './PublisherSdk';

const RETRY_MS = 300;
/** A player who comes back sooner than this has not shared. */
const SHARE_MS = 3000;
const SHARED = 1;
const NOT_SHARED = -1;
const ACCEPTED = '成功';

interface PendingShare {
  caller: unknown;
  callback: ChannelCallback;
}

/** What the two mini-game hosts share: the publisher's SDK logs the player in, takes payments and shares. */
export abstract class MiniGameChannel extends ChannelModel {
  /** The player as the publisher's SDK knows them. Other features send `uid` along with their own calls of the host. */
  readonly sdkUserInfo = { uid: '', token: '', is_phone: '', is_ad: '', is_new: '' };
  protected _isInit = false;
  private _isLogin = false;
  private hasStarted = false;
  private shareTime = 0;
  private pendingShare: PendingShare | null = null;
  private readonly payGuard = new PayGuard();

  protected abstract get host(): MiniGameHost | undefined;
  /** Listens to the entries of the host's own menus. */
  protected abstract listenToHost(host: MiniGameHost): void;
  protected abstract askForShare(): Promise<SdkAnswer> | undefined;
  protected abstract openShare(content: { title: string; img_url: string }): void;

  override init(caller: unknown, callback?: ChannelCallback | null, argument?: unknown): void {
    if (this.hasStarted) return;
    this.hasStarted = true;
    const { host } = this;
    const { scene, query } = host?.getLaunchOptionsSync() ?? {};
    pageGlobals.sceneValue = scene;
    pageGlobals.inviteCode = query?.share_code;
    pageGlobals.hangMode = query?.hangMode === undefined ? undefined : Number(query.hangMode);
    host?.onShareTimeline?.(() => {
      App.log.log('触发 分享到朋友圈 onShareAppMessage');
      this.track('TIME_LINE');
      return undefined;
    });
    if (host) this.listenToHost(host);
    this.startSdk(() => callback?.call(caller, argument));
  }

  /** Waits until the SDK has started, and then until it names the player. An answer without a user ends the login. */
  override login(caller: unknown, callback?: ChannelCallback | null, parameters?: unknown): void {
    if (this._isLogin) return;
    const again = () => App.timer.once(RETRY_MS, this, this.login, [caller, callback, parameters]);
    if (!this._isInit) {
      again();
      return;
    }
    publisherSdk()
      ?.qzLogin()
      .then(({ info }) => {
        if (!info) {
          App.log.login('登录失败,SDK登录返回为空');
          endLogin('登录失败，请重新进入游戏');
          return;
        }
        const { uid = '', token = '', is_phone = '', is_ad = '', is_new = '' } = info;
        Object.assign(this.sdkUserInfo, { uid, token, is_phone, is_ad, is_new });
        ChannelSession.account.uid = uid;
        this._isLogin = true;
        super.login(caller, callback, parameters);
      })
      .catch((error) => {
        App.log.login(`登录失败${messageOf(error)}`);
        again();
      });
  }

  override getServerUrl(): string {
    return serverListAddress(this.sdkUserInfo);
  }

  override reportData(kind: ChannelReportType, data: DataInfo | null): void {
    const sdk = publisherSdk();
    if (!data || !sdk) return;
    if (kind === ChannelReportType.APPOINT_TASK) trackingSdk()?.onTutorialFinish?.();
    const send = {
      [ChannelReportType.REPORT_LOGIN]: () => {
        // Here the level is a number, also on hosts whose other records hold only texts.
        return sdk.qzEntry({ ...this.roleRecord(data, false), rolelevel: data.playerLevel });
      },
      [ChannelReportType.REPORT_CREATE_ROLE]: () => sdk.qzRole(this.roleRecord(data, false)),
      [ChannelReportType.REPORT_ROLE_UPLEVEL]: () => sdk.qzLevel(this.roleRecord(data, true)),
      [ChannelReportType.APPOINT_TASK]: undefined,
      [ChannelReportType.REPORT_ENTER_GAME]: undefined,
    }[kind];
    send?.().catch((error) => App.log.warn(`上报失败${messageOf(error)}`));
  }

  /** The purchase itself comes as a push of the game server. */
  override buy(pay: PayInfo, data: DataInfo): void {
    if (!this.payGuard.take()) return;
    publisherSdk()
      ?.qzPay(this.payRecord(pay, data))
      .catch((error) => App.log.warn(`支付失败${messageOf(error)}`))
      .finally(() => this.payGuard.release());
  }

  /** The callback gets 1 when the player was away long enough to have shared, else -1. */
  override share(caller: unknown, callback?: ChannelCallback | null, options: ShareOptions = {}): void {
    const fail = () => callback?.call(caller, NOT_SHARED);
    const answer = this.askForShare();
    if (!answer) {
      fail();
      return;
    }
    answer
      .then(({ info }) => {
        if (!info?.title || !info.img_url) {
          fail();
          return;
        }
        if (!options.share) return;
        if (callback) this.awaitShare({ caller, callback });
        this.track('APP_MESSAGE');
        this.openShare(info);
      })
      .catch(fail);
  }

  override copy(_caller: unknown, _callback: ChannelCallback | null, text: string): void {
    weChatHost()?.setClipboardData?.({ data: text, success: () => App.log.log('wx复制成功') });
  }

  override exit(): void {
    this.host?.exitMiniProgram?.();
  }

  override sendChatMessage(channel: unknown, content: string, data: DataInfo): void {
    const { playerID, playerName, playerLevel, serverId } = data;
    const record = {
      channel,
      content,
      roleid: playerID,
      rolename: playerName,
      rolelevel: playerLevel,
      create_time: hostSources.now(),
      serverid: serverId,
    };
    publisherSdk()
      ?.sendChatMessage(record)
      .catch((error) => App.log.warn(`聊天上报失败${messageOf(error)}`));
  }

  protected payRecord(pay: PayInfo, data: DataInfo): Record<string, unknown> {
    return {
      server: String(data.serverId),
      roleid: data.playerID,
      role: data.playerName,
      rolelevel: data.playerLevel,
      goodsId: pay.goodsID,
      money: pay.goodsBean / 100,
      gameOrder: pay.scid,
      goodsName: pay.goodsName,
      goodsNum: pay.amount,
      vipLevel: data.playerVip,
      ext: '',
    };
  }

  protected roleRecord(data: DataInfo, hasLevel: boolean): Record<string, unknown> {
    const role = { server: String(data.serverId), roleid: data.playerID, role: data.playerName };
    return hasLevel ? { ...role, rolelevel: data.playerLevel } : role;
  }

  /** If the check itself fails, the text is refused. */
  protected async checkWord(record: object, text: string): Promise<TextCheck> {
    try {
      const answer = await publisherSdk()?.qzCheckWord(record);
      return answer?.msg === ACCEPTED ? { result: true, text } : { result: false };
    } catch {
      return { result: false, text };
    }
  }

  /** Passes the SDK's answer on to the caller, whether the call succeeds or fails. */
  protected answer(call: Promise<SdkAnswer> | undefined, caller: unknown, callback?: ChannelCallback | null): void {
    const tell = (answer: unknown) => caller && callback?.call(caller, answer);
    call?.then(tell, tell);
  }

  protected track(target: string): void {
    trackingSdk()?.track?.('SHARE', { target });
  }

  protected onFavorite(): void {
    trackingSdk()?.onAddToWishlist?.();
    lateModel('FissionModule')?.wxClickCollectBtn();
  }

  private startSdk(onReady: () => void): void {
    const startedAt = hostSources.now();
    publisherSdk()
      ?.qzInit(App.config.channelObj?.sdkParam)
      .then(({ info }) => {
        this._isInit = true;
        if (info?.gdt_handle) pageGlobals.gdtSdk = info.gdt_handle;
        App.log.login(`SDK初始化时间：${hostSources.now() - startedAt}`);
        onReady();
      })
      .catch(() => App.timer.once(RETRY_MS, this, this.startSdk, [onReady]));
  }

  private awaitShare(share: PendingShare): void {
    this.pendingShare = share;
    this.shareTime = hostSources.now();
    pageGlobals.shareTime = this.shareTime;
    App.appInfo.once(AppInfo.ONSHOW, this, this.endShare);
  }

  private endShare(): void {
    const share = this.pendingShare;
    this.pendingShare = null;
    const isShared = hostSources.now() - this.shareTime > SHARE_MS;
    share?.callback.call(share.caller, isShared ? SHARED : NOT_SHARED);
  }
}

export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String((error as { errMsg?: string } | null)?.errMsg ?? error);
}

import { App } from '#framework/App';
import { RegChannel } from '#framework/decorators';
import { type ChannelCallback, ChannelModel } from './ChannelModel';
import { ChannelSession } from './ChannelSession';
import type { DataInfo } from './DataInfo';
import { hostFrame } from './HostFrame';
import { PayGuard } from './PayGuard';
import type { PayInfo } from './PayInfo';
import { serverListAddress } from './serverListAddress';

/** The channel of a game inside another page, which knows the player and takes the payments. */
@RegChannel('h5lite')
export class H5LiteChannel extends ChannelModel {
  readonly sdkUserInfo = { uid: '', token: '', gid: 0 as number | string, sdkver: '', did: '' };
  private _isInit = false;
  private readonly payGuard = new PayGuard();

  /** There is no callback, as the host page answers nothing. */
  override init(): void {
    if (this._isInit) return;
    this._isInit = true;
    hostFrame.current.listen(this.origin, ({ type }) => {
      if (type === 'sdkPay') this.payGuard.release();
    });
  }

  override login(caller: unknown, callback?: ChannelCallback | null, parameters?: unknown): void {
    const { uid = '', token = '', did = '', gid = '' } = readQuery(hostFrame.current.query);
    Object.assign(this.sdkUserInfo, { uid, token, did, gid });
    ChannelSession.account.uid = uid;
    super.login(caller, callback, parameters);
  }

  override getServerUrl(): string {
    return serverListAddress(this.sdkUserInfo);
  }

  /** The purchase itself comes as a push of the game server. */
  override buy(pay: PayInfo, data: DataInfo): void {
    if (!this.payGuard.take()) return;
    this.post('sdkPay', {
      server: data.serverName,
      serverId: String(data.serverId),
      role: data.playerName,
      roleid: data.playerID,
      rolelevel: data.playerLevel,
      vipLevel: data.playerVip,
      goodsId: pay.goodsID,
      goodsName: pay.goodsName,
      goodsNum: pay.amount,
      money: pay.goodsBean / 100,
      gameOrder: pay.scid,
      ext: '',
    });
  }

  protected post(type: string, param: object): void {
    if (this.origin) hostFrame.current.post(this.origin, { type, param: JSON.stringify(param) });
    else App.log.error('The channel has no "hostOrigin": the host page gets no messages');
  }

  /** The host page's origin, as the channel names it. */
  private get origin(): string {
    return String(App.config.channelObj?.hostOrigin ?? '');
  }
}

/** A value ends at its second "=", as host pages expect. */
function readQuery(query: string): Record<string, string | undefined> {
  let text = query;
  try {
    text = decodeURIComponent(query);
  } catch {
    // The query isn't encoded and is read as it is.
  }
  return Object.fromEntries(text.split('&').map((pair) => pair.split('=').slice(0, 2)));
}

import { App } from '#framework/App';
import { RegChannel } from '#framework/decorators';
import { IOSBridge } from '#framework/native/IOSBridge';
import { ChannelReportType } from '../ChannelReportType';
import type { DataInfo } from '../DataInfo';
import type { PayInfo } from '../PayInfo';
import { payExtension } from '../payExtension';
import { serverListAddress } from '../serverListAddress';
import { NativeChannel, reportedLevel } from './NativeChannel';

const TYPES: Partial<Record<ChannelReportType, string>> = {
  [ChannelReportType.REPORT_LOGIN]: 'login',
  [ChannelReportType.REPORT_CREATE_ROLE]: 'createRole',
  [ChannelReportType.REPORT_ROLE_UPLEVEL]: 'levelUpgrade',
  [ChannelReportType.REPORT_ENTER_GAME]: 'enterGame',
};

/** The iOS app. The field names are those of the app. */
@RegChannel('ios')
export class IOSChannel extends NativeChannel {
  override getServerUrl(): string {
    return serverListAddress(this.appLoginData, 'IOS');
  }

  override reportData(kind: ChannelReportType, data: DataInfo | null): void {
    if (!data) return;
    const record = {
      server: String(data.serverId),
      rolename: String(data.playerName),
      roleId: String(data.playerID),
      rolelevel: reportedLevel(data),
      type: TYPES[kind],
    };
    IOSBridge.reportUserInfo(JSON.stringify(record));
  }

  /** The app reports no result: the purchase itself comes as a push of the game server. */
  override buy(pay: PayInfo | null, data: DataInfo | null): void {
    if (!pay || !data) {
      App.log.error('支付参数错误');
      return;
    }
    const record = {
      goodsId: String(pay.goodsID),
      goodsName: pay.goodsName,
      goodsNum: String(pay.amount),
      qian: String(pay.goodsBean / 100),
      gameDingDan: String(pay.scid),
      roleid: String(data.playerID),
      rolename: data.playerName,
      roleLevel: String(data.playerLevel),
      vipLevel: String(data.playerVip),
      server: String(data.serverId),
      serverName: data.serverName,
      ext: payExtension(),
    };
    IOSBridge.pay(JSON.stringify(record));
  }

  override logout(): void {
    IOSBridge.logout();
  }

  protected sendInit(onAnswer: (text: string) => void): void {
    IOSBridge.init(onAnswer);
  }

  protected sendLogin(_parameters: unknown, onAnswer: (text: string) => void): void {
    IOSBridge.login(onAnswer);
  }
}

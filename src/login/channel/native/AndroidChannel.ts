import { App } from '#framework/App';
import { RegChannel } from '#framework/decorators';
import { AndroidBridge } from '#framework/native/AndroidBridge';
import type { ChannelCallback } from '../ChannelModel';
import { ChannelReportType } from '../ChannelReportType';
import type { DataInfo } from '../DataInfo';
import type { PayInfo } from '../PayInfo';
import { payExtension } from '../payExtension';
import { serverListAddress } from '../serverListAddress';
import { type AppLogin, NativeChannel, reportedLevel } from './NativeChannel';

const SUCCESS = 'success';
const CERTIFIED = '1';

const SCENES: Partial<Record<ChannelReportType, string>> = {
  [ChannelReportType.REPORT_LOGIN]: 'loginServerBefore',
  [ChannelReportType.REPORT_CREATE_ROLE]: 'createRoleInfo',
  [ChannelReportType.REPORT_ROLE_UPLEVEL]: 'postRoleLevel',
  [ChannelReportType.REPORT_ENTER_GAME]: 'enterGameView',
};

/** The role whose account the player wants to have closed. */
export interface AccountRole {
  serverId: number;
  serverName: string;
  roleId: number | string;
  roleName: string;
  roleLevel: number;
  roleCreateTime: number;
  roleUpdateTime: number;
  vipLevel: number;
}

type Decision = (isDone: boolean) => void;

/** The Android app. The field names are those of the app. */
@RegChannel('android')
export class AndroidChannel extends NativeChannel {
  /** Asks the app whether the player has proved their identity. It is asked again after each server list. */
  override verifyRealName(callback?: ChannelCallback): void {
    AndroidBridge.hasCertified((answer) => {
      const isCertified = answer === CERTIFIED;
      if (this.appLoginData) this.appLoginData.hasCertified = isCertified;
      callback?.(isCertified);
    });
  }

  override getServerUrl(): string {
    return serverListAddress(this.appLoginData);
  }

  override reportData(kind: ChannelReportType, data: DataInfo | null): void {
    if (!data) return;
    const record = {
      serverId: String(data.serverId),
      serverName: data.serverName,
      roleid: String(data.playerID),
      rolename: data.playerName,
      roleLevel: reportedLevel(data),
      roleCTime: data.playerCreateTime || 0,
      roleLevelMTime: data.playerUpLevelTime || 0,
      vip: String(data.playerVip),
      MY_REPORT_TYPE: SCENES[kind],
    };
    AndroidBridge.reportUserInfo(JSON.stringify(record));
  }

  override buy(pay: PayInfo, data: DataInfo, caller?: unknown, callback?: ChannelCallback | null): void {
    const order = this.orderOf(pay, data, payExtension());
    if (order) AndroidBridge.pay(order, (answer) => this.onPaid(answer, caller, callback));
  }

  /** Like `buy`, for test purchases of the developers' tools. */
  fakePay(pay: PayInfo, data: DataInfo, caller?: unknown, callback?: ChannelCallback | null): void {
    const order = this.orderOf(pay, data, '');
    if (order) AndroidBridge.fakePay(order, (answer) => this.onPaid(answer, caller, callback));
  }

  override logout(): void {
    AndroidBridge.logout();
  }

  override exit(): void {
    AndroidBridge.exit();
  }

  override changeAccount(): void {
    AndroidBridge.changeAccount((answer) => {
      try {
        const { success, uid, token } = JSON.parse(answer) as { success: boolean; uid: string; token: string };
        if (success && this.appLoginData) Object.assign(this.appLoginData, { uid, token });
      } catch (error) {
        App.log.error('切换账号回调解析失败:', (error as Error).name);
      }
    });
  }

  realNameCertification(zoneName: string, serverId: number, roleId: number | string, callback: Decision): void {
    if (!this._isInit) return;
    const onAnswer = decide('拉起实名认证页面回调解析失败:', callback);
    AndroidBridge.realNameCertification({ zoneName, serverId, roleId }, onAnswer);
  }

  updateCertificationStatus(callback: Decision): void {
    if (this._isInit) AndroidBridge.updateCertificationStatus(decide('更新实名状态回调解析失败:', callback));
  }

  launchMiniGame(activity: string, chapter: string, callback: Decision): void {
    if (this._isInit) AndroidBridge.launchMiniGame({ activity, chapter }, decide('拉起小游戏回调解析失败:', callback));
  }

  closeAccountWithUserInfo(role: AccountRole, callback: Decision): void {
    if (!this._isInit) return;
    const record = {
      serverId: String(role.serverId),
      serverName: String(role.serverName),
      roleid: String(role.roleId),
      rolename: String(role.roleName),
      roleLevel: String(role.roleLevel),
      roleCTime: String(role.roleCreateTime),
      roleLevelMTime: String(role.roleUpdateTime),
      vip: String(role.vipLevel),
    };
    AndroidBridge.closeAccountWithUserInfo(JSON.stringify(record), decide('删除账号回调解析失败:', callback));
  }

  protected sendInit(onAnswer: (text: string) => void): void {
    AndroidBridge.regNativeCallback();
    AndroidBridge.init(onAnswer);
  }

  protected sendLogin(parameters: unknown, onAnswer: (text: string) => void): void {
    AndroidBridge.login(parameters === undefined ? '' : String(parameters), onAnswer);
  }

  protected override readLogin(answer: string): AppLogin {
    const login = super.readLogin(answer);
    login.hasCertified = login.hasCertified === 'true';
    return login;
  }

  private orderOf(pay: PayInfo | null, data: DataInfo | null, extension: string): string | null {
    if (!pay || !data) {
      App.log.error('支付参数错误');
      return null;
    }
    return JSON.stringify({
      gameOrder: String(pay.scid),
      server: String(data.serverId),
      money: String(pay.goodsBean / 100),
      payType: String(pay.goodsID),
      payName: pay.goodsName,
      roleLevel: String(data.playerLevel),
      rolename: data.playerName,
      roleid: String(data.playerID),
      goodsId: String(pay.goodsID),
      goodsNum: String(pay.amount),
      goodName: pay.goodsName,
      gooddescribe: pay.goodsDes || pay.goodsName,
      serverName: data.serverName,
      pext: extension,
      vipLevel: String(data.playerVip),
      uid: this.appLoginData?.uid ?? '',
      token: this.appLoginData?.token ?? '',
    });
  }

  private onPaid(answer: string, caller: unknown, callback?: ChannelCallback | null): void {
    App.log.warn(`支付结果:${answer}`);
    callback?.call(caller, answer === SUCCESS);
  }
}

/** Turns the app's answer into yes or no. An unreadable answer is a no. */
function decide(errorText: string, callback: Decision): (answer: string) => void {
  return (answer) => {
    let decision: unknown = false;
    try {
      decision = JSON.parse(answer);
    } catch (error) {
      App.log.error(errorText, error);
    }
    callback(decision === true || decision === 'true');
  };
}

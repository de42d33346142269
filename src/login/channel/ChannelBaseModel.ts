import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { lateModel, offered } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import type { ChannelReportType } from './ChannelReportType';
import { DataInfo } from './DataInfo';
import { SdkFacade } from './SdkFacade';

/** A row of the goods that are paid with money. */
export interface ChargeGoods {
  id: number;
  name: string;
  /** Price in hundredths of the currency. */
  discount: number;
  sdkid: string;
  iosSdkid: string;
}

declare module '#model/lateModel' {
  interface Managers {
    ChannelBaseModel: ChannelBaseModel;
  }
}

const RATE = 10;

/** Tells the channel's platform about the player: who they are now, and what they do or buy. */
@offered('ChannelBaseModel')
@SingletonM
export class ChannelBaseModel {
  declare static readonly ins: ChannelBaseModel;
  readonly dataInfo = new DataInfo();

  /** `extra` names a role that was just created and isn't in the models yet. */
  reportData(kind: ChannelReportType, extra: { id: number | string; name: string } | null = null): void {
    const data = this.getDataInfo();
    if (extra) {
      data.playerName = extra.name;
      data.playerID = extra.id;
    }
    SdkFacade.report(kind, data);
  }

  buy(goods: ChargeGoods | null | undefined, amount: number, serial: string | number): void {
    if (!goods) {
      App.tips.toast('未找到对应的充值额度');
      return;
    }
    const pay = {
      amount,
      scid: serial,
      goodsID: goods.id,
      sdkGoodsID: PlatformInfo.IOS ? goods.iosSdkid : goods.sdkid,
      goodsName: goods.name,
      goodsDes: goods.name,
      goodsBean: goods.discount,
      callbackURL: String(SdkFacade.channelObj?.payCallbackURL ?? ''),
      callbackInfo: String(serial),
      chargeMount: 0,
      rate: RATE,
    };
    SdkFacade.buy(pay, this.getDataInfo());
  }

  sendChatMessage(channel: unknown, content: string): void {
    SdkFacade.sendChatMessage(channel, content, this.getDataInfo());
  }

  /** The record for the platform, which is reused, filled with what is known now. */
  getDataInfo(): DataInfo {
    const { dataInfo } = this;
    Object.assign(dataInfo, new DataInfo(), { now: TimerMgr.time });
    dataInfo.uid = SdkFacade.operationConfigVo.uid;
    const server = SdkFacade.curServerVo;
    if (server) Object.assign(dataInfo, { serverName: server.name, serverId: server.id });
    Object.assign(dataInfo.otherInfo, {
      profession: '',
      power: 0,
      sociatyroleid: 0,
      sociatyrolename: '',
      isNew: false,
      sex: '',
    });
    if (PlayerModule.ins.moduleInit) this.addPlayer();
    dataInfo.totalChargeMoney = lateModel('OrderModule')?.totalChargeMoney ?? 0;
    this.addAccount();
    this.addGuild();
    return dataInfo;
  }

  private addPlayer(): void {
    const { id, name, level, vip, fight, exp, sex, visitor } = PlayerModule.ins.vo;
    Object.assign(this.dataInfo, {
      playerID: id,
      playerName: name,
      playerLevel: level,
      playerVip: vip,
      fight,
      exp,
      visitor,
    });
    Object.assign(this.dataInfo.otherInfo, { power: fight, sex });
  }

  private addAccount(): void {
    const account = ModuleMgr.find('AccountModule')?.vo;
    if (!account) return;
    this.dataInfo.playerCreateTime = account.createdOn;
    this.dataInfo.lastMoney = Math.max(0, CurrencyMgr.ins.goldAll);
    this.dataInfo.lastCoin = CurrencyMgr.ins.copper;
  }

  private addGuild(): void {
    const guild = lateModel('CorpsModule');
    if (!guild?.hasCrops || !guild.corpsVo) return;
    this.dataInfo.sociaty = guild.corpsVo.name;
    this.dataInfo.sociatyId = String(guild.corpsVo.id);
    Object.assign(this.dataInfo.otherInfo, {
      sociatyrolename: guild.me?.job ?? '',
      sociaty_leader_id: guild.leader?.id ?? -1,
      sociaty_leader_name: guild.leader?.name ?? '无',
    });
  }
}

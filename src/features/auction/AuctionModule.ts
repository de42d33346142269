import { ActivityModule } from '#features/activity/ActivityModule';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { AuctionModuleIdx } from '#net/protocol/AuctionModuleIdx';
import { AuctionTypeConfigLO } from '#tables/auction/AuctionTypeConfigLO';
import { isMe } from './AuctionGoodsVo';
import { AuctionMsg } from './AuctionMsg';
import { AuctionNetCmd } from './AuctionNetCmd';
import { AuctionSiteVo } from './AuctionSiteVo';
import { AuctionState } from './AuctionState';
import type { AuctionInfo, BidResult, GoodsUpdate, SiteRecord } from './records';
import { AuctionToFaceWin } from './view/AuctionToFaceWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    AuctionModule: AuctionModule;
  }
}

const REFUND_TEMPLATE = '竞拍花费已返还{img}×{amount}';

/** The auction house: one site for each type of auction. Its screens close themselves when their site has gone. */
@MVCRegister('AuctionModule')
export class AuctionModule extends BaseModule {
  declare static readonly ins: AuctionModule;
  static override readonly moduleId = AuctionModuleIdx.MODULE;

  /** How many steps a bid goes up, at all sites. */
  addTime = 1;
  private readonly sites = new Map<string, AuctionSiteVo>();

  override onInit(info?: AuctionInfo): void {
    if (!info) {
      AuctionNetCmd.ins.getModuleInfo();
      return;
    }
    for (const type of this.sites.keys()) this.removeSite(type);
    for (const record of info.infos ?? []) if (record) this.addSite(record);
    this.tellSitesChanged();
  }

  getAuctionSite(type: string): AuctionSiteVo | undefined {
    return this.sites.get(type);
  }

  UpdateStartPush(record: SiteRecord): void {
    const site = this.addSite(record);
    site.whenBegun(() => this.announce(site));
  }

  UpdateItemPush({ type, goodsInfo }: GoodsUpdate): void {
    const site = this.sites.get(type);
    if (!site) return;
    site.updateItemInfo(goodsInfo);
    this.UpdateAuctionAddTime(site, 1);
    this.updateModel(AuctionMsg.AUCTION_SINGLE_CHANGE);
  }

  /** The player was outbid; without `notify`, the reply to a bid of their own. */
  UpdateBiddingPush({ itemInfo, rewardResults }: BidResult, notify = true): void {
    RewardModel.ins.writeIn(rewardResults ?? [], RewardWriteMode.POP, { customPopTemplate: REFUND_TEMPLATE });
    const goods = itemInfo && this.sites.get(itemInfo.type)?.getGoodsById(itemInfo.goodsInfo.id);
    if (!goods) return;
    goods.update(itemInfo.goodsInfo);
    if (notify && !isMe(goods.belong)) App.tips.toast('你竞拍的商品已有更高出价');
    this.UpdateAuctionAddTime(goods.site, 1);
    this.updateModel(AuctionMsg.OnAuctionPriceChange);
  }

  /** A lot has been settled. */
  UpdateNextGoodPush(update: GoodsUpdate): void {
    const site = this.sites.get(update.type);
    if (!site) {
      App.log.log('UpdateNextGoodPush：没有拍卖数据，但是推送了个拍卖物品', update);
      return;
    }
    site.getGoodsById(update.goodsInfo.id)?.update({ ...update.goodsInfo, deal: true });
    this.updateModel(AuctionMsg.OnAuctionSellSuccess);
    this.updateModel(AuctionMsg.OnAuctionChange);
  }

  UpdateAuctionEndPush(type: string): void {
    this.removeSite(type);
    this.tellSitesChanged();
  }

  updateOnePrice(type: string, goodsId: Id): void {
    this.sites.get(type)?.getGoodsById(goodsId)?.updateSell();
    this.updateModel(AuctionMsg.OnAuctionSellSuccess);
  }

  UpdateAuctionAddTime(site: AuctionSiteVo | undefined, count: number, emit = false, showTips = false): void {
    if (!site) return;
    const isBidding = site.state === AuctionState.AUCTION;
    if (isBidding && count >= 1) {
      this.addTime = count;
      if (emit) this.updateModel(AuctionMsg.AUCTION_SINGLE_CHANGE);
    } else if (showTips) {
      App.tips.toast(isBidding ? '不可低于当前竞价' : '竞拍阶段才可修改价格');
    }
  }

  /** When the site's present state ends; 0 while it is closed. */
  getStateTime(type: string): number {
    const site = this.sites.get(type);
    if (!site || site.state === AuctionState.END) return 0;
    return site.state === AuctionState.PREPARE ? site.readyTime : site.endTime;
  }

  CheckBtnOpen(type: string): boolean {
    return this.getStateTime(type) > 0;
  }

  getOpenDesc(type: string): string {
    const state = this.sites.get(type)?.state;
    if (state !== AuctionState.PREPARE && state !== AuctionState.AUCTION) return '未开启';
    const left = DateUtil.chineseCountDown2(Math.max(0, this.getStateTime(type) - TimerMgr.time));
    return state === AuctionState.PREPARE ? `${left}后开启` : `${left}后结束`;
  }

  private announce(site: AuctionSiteVo): void {
    const uiId = AuctionTypeConfigLO.get(site.type)?.uiId;
    if (!uiId || !MainUIMgr.ins.checkFun(uiId)) return;
    AuctionToFaceWin.openUI(site);
    this.updateModel(AuctionMsg.AUCTION_SINGLE_CHANGE);
  }

  private addSite(record: SiteRecord): AuctionSiteVo {
    this.removeSite(record.type);
    const site = new AuctionSiteVo(record);
    this.sites.set(site.type, site);
    return site;
  }

  private removeSite(type: string): void {
    this.sites.get(type)?.dispose();
    this.sites.delete(type);
  }

  private tellSitesChanged(): void {
    ActivityModule.ins.notifyActivityMainChange();
    this.updateModel(AuctionMsg.OnAuctionChange);
  }
}

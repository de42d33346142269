import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { RequestLock } from '#framework/requests/RequestLock';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { AuctionConfigValueLO } from '#tables/auction/AuctionConfigValueLO';
import { Look } from '#ui/layout/look';
import { AuctionBidHelper } from '../AuctionBidHelper';
import { type AuctionGoodsVo, isMe } from '../AuctionGoodsVo';
import { AuctionState } from '../AuctionState';
import { AuctionShopItemH } from './AuctionShopItem.h';

/** One lot: what it is, who leads, and the two ways to get it. */
@component('AuctionShopItem')
export class AuctionShopItem extends AuctionShopItemH {
  declare dataSource: AuctionGoodsVo;
  /** The lot and its prices. Others bid and buy too, so all of them may change under a finger. */
  private offer = '';
  /** Keeps taps back until the player can have seen a change. */
  private readonly changeLock = new RequestLock();
  /** What the finger came down on. */
  private pressedOffer: string | undefined;

  override onShow(): void {
    this.addListener(this, NodeEvent.TOUCH_START, this.press);
    this.addClick(this.attentionBtn, this.toggleAttention, true);
    this.addClick(this.bidBtn, this.bid, true);
    this.addClick(this.buyOutBtn, this.buyOut, true);
  }

  setData(): void {
    const goods = this.dataSource;
    const { belong, buyer } = goods;
    const reward = goods.getReward()?.parser;
    const isOver = goods.deal || goods.isSkyLight || (goods.TimeOver && !belong);
    const isSold = !!(buyer ?? belong);
    const offersBuyOut = ConditionMgr.checkCondition(AuctionConfigValueLO.BUY_OUT_THE_AUCTION_CONDITION_ID);
    this.rewardCell.setData(reward);
    this.nameTF.text = reward?.getName() ?? '';
    this.leaderTF.text = leaderText(goods);
    this.resultTF.visible = isOver;
    this.resultTF.text = isSold ? '已成交' : '已流拍';
    this.resultTF.fontColor = isSold ? Look.cinnabar : Look.fadedInk;
    this.bidBox.visible = !isOver;
    this.buyOutBtn.visible = !isOver && offersBuyOut;
    this.buyerHead.visible = goods.isSkyLight && offersBuyOut;
    if (buyer) this.buyerHead.setAvatar(buyer);
    if (!isOver) this.showPrices(goods);
    this.showStar();
    this.showTime(isOver);
    const offer = [goods.id, goods.bidPrice, AuctionBidHelper.ins.getBuyOutCost(goods).amount].join();
    if (this.offer && offer !== this.offer) this.changeLock.holdUntilSeen();
    this.offer = offer;
  }

  private showPrices(goods: AuctionGoodsVo): void {
    const { basePrice } = goods;
    this.ownBox.visible = isMe(goods.belong);
    this.bidBtn.visible = !this.ownBox.visible;
    this.bidCost.visible = this.ownCost.visible = !!basePrice;
    this.buyOutCost.setCost(AuctionBidHelper.ins.getBuyOutCost(goods));
    if (!basePrice) return;
    this.bidCost.setCost({ ...basePrice, amount: goods.bidPrice });
    // The player's own bid is paid already, so it is never shown as too high.
    this.ownCost.colors = [Look.ink, Look.ink];
    this.ownCost.setCost({ ...basePrice, amount: goods.curPrice.amount });
  }

  private showStar(): void {
    this.starImg.skin = this.dataSource.attention ? 'img_common_xx02' : 'img_common_xx01';
  }

  private showTime(isOver: boolean): void {
    const { site, endTime } = this.dataSource;
    const isPreview = site.state === AuctionState.PREPARE;
    this.timeTF.setTemplate(isPreview ? '$1后开拍' : '$1后结束');
    if (isOver) this.timeTF.stop();
    else this.timeTF.set(isPreview ? site.readyTime : endTime, () => this.setData());
  }

  private toggleAttention(): void {
    const goods = this.dataSource;
    const { attentionList } = goods.site;
    if (goods.attention) attentionList.remove(goods);
    else attentionList.add(goods);
    attentionList.save();
    this.showStar();
  }

  private press(): void {
    this.pressedOffer = this.changeLock.isLocked ? undefined : this.offer;
  }

  private bid(): void {
    if (this.pressedOffer !== this.offer) return;
    AuctionBidHelper.ins.SendAuctionBidding(this.dataSource.auctionType, this.dataSource);
  }

  private buyOut(): void {
    if (this.pressedOffer !== this.offer) return;
    AuctionBidHelper.ins.sendBuyOutTheAuctionC2S(this.dataSource.auctionType, this.dataSource);
  }
}

function leaderText({ buyer, belong, deal }: AuctionGoodsVo): string {
  if (buyer) return `${buyer.name} 买断`;
  if (!belong) return '无人出价';
  return deal ? `${belong.name} 拍得` : `${belong.name} 领先`;
}

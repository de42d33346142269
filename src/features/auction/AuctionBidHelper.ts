import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { AuctionConfigValueLO } from '#tables/auction/AuctionConfigValueLO';
import type { AuctionGoodsVo } from './AuctionGoodsVo';
import { AuctionModule } from './AuctionModule';
import { AuctionNetCmd } from './AuctionNetCmd';
import { AuctionState } from './AuctionState';

/** Checks a bid or a purchase, says what stands against it, and sends it. */
@SingletonM
export class AuctionBidHelper {
  declare static readonly ins: AuctionBidHelper;

  getBidCost({ curPrice, bidPrice }: AuctionGoodsVo): RewardRecord {
    return { ...curPrice, amount: bidPrice };
  }

  /** One step more for each goods that the player has bought out at this site. */
  getBuyOutCost({ curPrice, site }: AuctionGoodsVo): RewardRecord {
    return { ...curPrice, amount: AuctionConfigValueLO.BUY_OUT_THE_AUCTION_NEED * (site.getSkyLightNum() + 1) };
  }

  SendAuctionBidding(type: string, goods: AuctionGoodsVo): void {
    if (!mayBuy(type, goods) || !canPay(this.getBidCost(goods))) return;
    AuctionNetCmd.ins.bidding(type, goods.id, goods.curPrice.amount, goods.addPrice);
  }

  sendBuyOutTheAuctionC2S(type: string, goods: AuctionGoodsVo): void {
    if (mayBuy(type, goods) && canPay(this.getBuyOutCost(goods))) AuctionNetCmd.ins.buyOutTheAuction(type, goods.id);
  }

  sendOnePriceC2S(type: string, goods: AuctionGoodsVo): void {
    if (mayBuy(type, goods) && canPay(goods.oncePrice)) AuctionNetCmd.ins.oncePrice(type, goods.id);
  }
}

function mayBuy(type: string, goods: AuctionGoodsVo): boolean {
  const site = AuctionModule.ins.getAuctionSite(type);
  if (site !== goods.site) return false;
  site.UpdateState();
  if (site.state === AuctionState.PREPARE) App.tips.toast('拍卖暂未开始,请耐心等待');
  else if (site.state === AuctionState.END) App.tips.toast('拍卖活动已结束');
  else if (goods.TimeOver) App.tips.toast('已经过了拍卖时间~');
  else return !goods.deal && !goods.isSkyLight;
  return false;
}

function canPay(price: RewardRecord | undefined): boolean {
  return !!price && price.amount >= 0 && new CostSO(price).isEnough(true);
}

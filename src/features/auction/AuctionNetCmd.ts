import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { AuctionModuleIdx as Idx } from '#net/protocol/AuctionModuleIdx';
import { AuctionFacade } from './AuctionFacade';
import { AuctionModule } from './AuctionModule';
import type { BidResult, GoodsUpdate, PurchaseResult, SiteRecord } from './records';

/** Hands replies and pushes to the model. Screens bid through `AuctionBidHelper`, which checks first. */
@SingletonM
export class AuctionNetCmd extends AuctionFacade {
  declare static readonly ins: AuctionNetCmd;

  getModuleInfo(): void {
    this.netGetModuleInfo((info) => AuctionModule.ins.onInit(info ?? {}));
  }

  bidding(type: string, goodsId: Id, curPrice: number, addPrice: number): void {
    this.netBidding(type, goodsId, curPrice, addPrice, (result) =>
      AuctionModule.ins.UpdateBiddingPush(result ?? {}, false),
    );
  }

  oncePrice(type: string, goodsId: Id): void {
    this.netOncePrice(type, goodsId, onPurchase(type, goodsId));
  }

  buyOutTheAuction(type: string, goodsId: Id): void {
    this.netBuyOutTheAuction(type, goodsId, onPurchase(type, goodsId));
  }

  @PushNetCmd(Idx.PUSH_AUCTION_START)
  pushAuctionStart(site: SiteRecord): void {
    AuctionModule.ins.UpdateStartPush(site);
  }

  @PushNetCmd(Idx.PUSH_UPDATE_AUCTION_ITEM)
  pushUpdateItem(update: GoodsUpdate): void {
    AuctionModule.ins.UpdateItemPush(update);
  }

  @PushNetCmd(Idx.PUSH_BE_BIDDING)
  pushBeBidding(result: BidResult): void {
    AuctionModule.ins.UpdateBiddingPush(result);
  }

  @PushNetCmd(Idx.PUSH_AUCTION_ITEM)
  pushAuctionItem(update: GoodsUpdate): void {
    AuctionModule.ins.UpdateNextGoodPush(update);
  }

  @PushNetCmd(Idx.PUSH_AUCTION_END)
  pushAuctionEnd(type: string): void {
    AuctionModule.ins.UpdateAuctionEndPush(type);
  }
}

function onPurchase(type: string, goodsId: Id) {
  return (result: PurchaseResult): void => {
    AuctionModule.ins.UpdateBiddingPush(result ?? {}, false);
    AuctionModule.ins.updateOnePrice(type, goodsId);
    RewardModel.ins.writeIn(result?.rewards, RewardWriteMode.TIPS);
  };
}

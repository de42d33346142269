import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { AuctionModuleIdx as Idx } from '#net/protocol/AuctionModuleIdx';
import type { AuctionCommands } from './records';

/** The requests of the auction house. */
export class AuctionFacade extends BaseNetModule<AuctionCommands> {
  static override readonly moduleId = Idx.MODULE;
  /**
   * Bids and buy-outs share this lock: a buy-out carries no price of its own, and every one raises the price of the
   * next. What is sold goes to the end of the list, and the next goods come under the finger.
   */
  private readonly payLock = new RequestLock({ changesButton: true });

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netBidding = this.command(Idx.BIDDING, ['auctionType', 'goodsId', 'curPrice', 'addPrice'], this.payLock);
  readonly netOncePrice = this.command(Idx.ONCE_PRICE, ['auctionType', 'goodsId'], this.payLock);
  readonly netViewAuctionRecord = this.command(Idx.VIEW_AUCTION_RECORD, ['type']);
  readonly netBuyOutTheAuction = this.command(Idx.BUY_OUT_THE_AUCTION, ['auctionType', 'goodsId'], this.payLock);
}

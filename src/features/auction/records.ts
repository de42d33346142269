import type { Id } from '#framework/requests/Commands';
import type { Avatar } from '#model/player/view/PlayerHead';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { AuctionModuleIdx as Idx } from '#net/protocol/AuctionModuleIdx';

export interface Bidder extends Avatar {
  name: string;
}

export interface GoodsRecord {
  id: Id;
  item?: RewardRecord | null;
  /** Its type and code are the currency of the bids. */
  basePrice?: RewardRecord | null;
  curPrice: RewardRecord;
  /** One step of a bid. */
  addPrice: number;
  oncePrice?: RewardRecord | null;
  /** The top bidder. */
  belongPlayer?: Bidder | null;
  buyOutTheAuctionPlayer?: Bidder | null;
  endTime: number;
  dealTime?: number | null;
  /** Settled: sold, bought out or passed in. */
  deal: boolean;
  sort: number;
}

/** Goods can be seen from `startTime`, and bid for from `readyTime`. */
export interface SiteRecord {
  type: string;
  curAuctionId: Id;
  startTime: number;
  readyTime: number;
  endTime: number;
  auctionItemInfos?: GoodsRecord[] | null;
}

/** The login data. */
export interface AuctionInfo {
  infos?: SiteRecord[] | null;
}

export interface GoodsUpdate {
  type: string;
  goodsInfo: GoodsRecord;
}

export interface BidResult {
  itemInfo?: GoodsUpdate | null;
  /** A stake that comes back. */
  rewardResults?: RewardRecord[] | null;
  costs?: RewardRecord[];
}

export interface PurchaseResult extends BidResult {
  /** The goods, unless they come by mail. */
  rewards?: RewardRecord[];
}

export interface AuctionCommands {
  [Idx.GET_MODULE_INFO](): AuctionInfo;
  [Idx.BIDDING](args: { auctionType: string; goodsId: Id; curPrice: number; addPrice: number }): BidResult;
  [Idx.ONCE_PRICE](args: { auctionType: string; goodsId: Id }): PurchaseResult;
  [Idx.VIEW_AUCTION_RECORD](args: { type: string }): GoodsRecord[];
  [Idx.BUY_OUT_THE_AUCTION](args: { auctionType: string; goodsId: Id }): PurchaseResult;
}

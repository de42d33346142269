import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { AuctionModule } from './AuctionModule';
import type { AuctionSiteVo } from './AuctionSiteVo';
import type { Bidder, GoodsRecord } from './records';

export function isMe(bidder: Bidder | undefined): boolean {
  return !!bidder && `${bidder.id}` === `${PlayerModule.ins.id}`;
}

/** One lot of a site. */
export class AuctionGoodsVo {
  private reward: RewardSO | undefined;

  constructor(
    readonly site: AuctionSiteVo,
    private record: GoodsRecord,
  ) {}

  get id(): Id {
    return this.record.id;
  }

  get auctionType(): string {
    return this.site.type;
  }

  get endTime(): number {
    return this.record.endTime;
  }

  get dealTime(): number | undefined {
    return this.record.dealTime || undefined;
  }

  get deal(): boolean {
    return this.record.deal;
  }

  get sort(): number {
    return this.record.sort ?? 0;
  }

  /** The top bidder. */
  get belong(): Bidder | undefined {
    return this.record.belongPlayer ?? undefined;
  }

  /** The player who has bought it out. */
  get buyer(): Bidder | undefined {
    return this.record.buyOutTheAuctionPlayer ?? undefined;
  }

  /** Bought out: "lighting the sky lantern" is the trade's word for it. */
  get isSkyLight(): boolean {
    return !!this.buyer;
  }

  get basePrice(): RewardRecord | undefined {
    return this.record.basePrice ?? undefined;
  }

  get curPrice(): RewardRecord {
    return this.record.curPrice;
  }

  get addPrice(): number {
    return this.record.addPrice;
  }

  get oncePrice(): RewardRecord | undefined {
    return this.record.oncePrice ?? undefined;
  }

  /** What the next bid costs. */
  get bidPrice(): number {
    return this.curPrice.amount + this.addPrice * AuctionModule.ins.addTime;
  }

  get TimeOver(): boolean {
    return TimerMgr.time > this.endTime;
  }

  get attention(): boolean {
    return this.site.attentionList.has(this);
  }

  getReward(): RewardSO | undefined {
    this.reward ??= RewardSO.CreateSO(this.record.item);
    return this.reward;
  }

  update(record: GoodsRecord): void {
    this.record = record;
    this.reward = undefined;
    this.site.UpdateAuctionEnd(record.endTime);
  }

  updateSell(): void {
    this.record.deal = true;
  }
}

import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { AuctionAttention } from './AuctionAttention';
import { AuctionGoodsVo, isMe } from './AuctionGoodsVo';
import { AuctionState } from './AuctionState';
import { AuctionTimer } from './AuctionTimer';
import type { GoodsRecord, SiteRecord } from './records';

/** The running auction of one type. A new start and a reconnection replace it: screens keep its type. */
export class AuctionSiteVo {
  readonly attentionList: AuctionAttention;
  auctionList: AuctionGoodsVo[] = [];
  state = AuctionState.END;
  private readonly timer = new AuctionTimer();
  private readonly beginning = new Deadline();

  constructor(private record: SiteRecord) {
    this.attentionList = new AuctionAttention(record.type);
    this.update(record);
  }

  get type(): string {
    return this.record.type;
  }

  get id(): Id {
    return this.record.curAuctionId;
  }

  get startTime(): number {
    return this.record.startTime;
  }

  get readyTime(): number {
    return this.record.readyTime;
  }

  /** When the bidding for the last goods ends. */
  get endTime(): number {
    return this.record.endTime;
  }

  getGoodsById(id: Id): AuctionGoodsVo | undefined {
    return this.auctionList.find((goods) => `${goods.id}` === `${id}`);
  }

  /** How many goods the player has bought out here. */
  getSkyLightNum(): number {
    return this.auctionList.filter(({ buyer }) => isMe(buyer)).length;
  }

  update(record: SiteRecord): void {
    this.record = record;
    this.auctionList = (record.auctionItemInfos ?? []).map((goods) => new AuctionGoodsVo(this, goods));
    // Without an auction there are no dates.
    record.startTime ??= 0;
    record.endTime = Math.max(record.endTime ?? 0, ...this.auctionList.map(({ endTime }) => endTime));
    this.UpdateState();
  }

  updateItemInfo(record: GoodsRecord): void {
    const known = this.getGoodsById(record.id);
    const goods = known ?? new AuctionGoodsVo(this, record);
    if (!known) this.auctionList.push(goods);
    goods.update(record);
  }

  UpdateAuctionEnd(time: number): void {
    if (time <= this.endTime) return;
    this.record.endTime = time;
    this.UpdateState();
  }

  /** Finds the state by the clock, and waits for the next one. */
  UpdateState(): void {
    const [state, until] = this.stateAt(TimerMgr.time);
    this.state = state;
    if (until) this.timer.start(until, () => this.UpdateState());
    else this.timer.clear();
  }

  /** Waits for the start by this clock: it runs a little behind the server's, which tells of a site as it begins. */
  whenBegun(then: () => void): void {
    this.beginning.set(this.startTime, () => {
      this.UpdateState();
      then();
    });
  }

  dispose(): void {
    this.timer.clear();
    this.beginning.clear();
  }

  private stateAt(now: number): [state: AuctionState, until?: number] {
    const { startTime, readyTime, endTime } = this;
    if (startTime <= 0 || now > endTime) return [AuctionState.END];
    if (now < startTime) return [AuctionState.END, startTime];
    if (now < readyTime) return [AuctionState.PREPARE, readyTime];
    return now < endTime ? [AuctionState.AUCTION, endTime] : [AuctionState.PUBLICITY, endTime + 1];
  }
}

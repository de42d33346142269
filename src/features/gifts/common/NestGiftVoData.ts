import { ActivityModule } from '#features/activity/ActivityModule';
import type { GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { App } from '#framework/App';
import { type CommonGift, CommonGiftParser } from './CommonGiftParser';
import { buyCommonGift, commonGiftRow } from './commonGifts';
import { NestGiftTimer } from './NestGiftTimer';

const NO_GIFT = -1;

/** One activity of a group. It offers its gifts one after the other, and waits for those that go on sale later. */
export class NestGiftVoData extends NestGiftTimer {
  constructor(private readonly activityId: number) {
    super();
  }

  /** Nothing while the activity is not held. */
  get parser(): CommonGiftParser | undefined {
    return ActivityModule.ins.getActivityVoById(this.activityId, CommonGiftParser);
  }

  get endTime(): number {
    return this.parser?.endTime ?? 0;
  }

  isOpen(): boolean {
    const { parser } = this;
    return !!parser?.isOpen() && parser.allGifts.some((gift) => parser.isCanStart(gift));
  }

  /** The first that is not sold out, or else the last. */
  lastUnbuyGift(): CommonGift | undefined {
    const { parser } = this;
    return parser?.allGifts.find((gift) => parser.remainCount(gift) > 0) ?? parser?.allGifts.at(-1);
  }

  getGiftStatus(): PurchaseState | typeof NO_GIFT {
    const gift = this.lastUnbuyGift();
    return (gift && this.parser?.purchaseState(gift.id)) ?? NO_GIFT;
  }

  isBuyOver(): boolean {
    return this.getGiftStatus() === PurchaseState.SOLD_OUT;
  }

  checkRedPoint(): boolean {
    const { parser } = this;
    return !!parser?.isOpen() && parser.upDateRed();
  }

  toRow(): GiftRowData | undefined {
    const { parser } = this;
    const gift = this.lastUnbuyGift();
    return parser && gift && { ...commonGiftRow(parser, gift), onBuy: () => this.buy(gift) };
  }

  /** Buys the gift that the player has seen, even if it is sold out by now and another one has taken its place. */
  buy(gift: CommonGift): void {
    const { parser } = this;
    if (parser) buyCommonGift(parser, gift.id);
    else App.tips.toast('礼包购买异常');
  }

  refreshGiftTime(): void {
    const time = this.parser?.getRefreshTime() ?? 0;
    if (time > 0) this.start(time);
    else this.clear();
  }

  protected override onOver(): void {
    ActivityModule.ins.notifyActivityMainChange();
    this.refreshGiftTime();
  }
}

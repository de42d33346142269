import { component } from '#engine/scene/ClassRegistry';
import type { RewardLike } from '#model/cell/RewardCell';
import type { CostSO } from '#model/reward/CostSO';
import type { CostSOs } from '#model/reward/CostSOs';
import { GiftRowH } from './GiftRow.h';
import { PurchaseState } from './PurchaseState';

export interface GiftRowData {
  name: string;
  rewards: readonly RewardLike[] | undefined;
  state: PurchaseState;
  /** "限购2/3". */
  limitText?: string;
  /** Of a gift for currency or items. */
  cost?: CostSO | CostSOs | undefined;
  /** Of a gift for money: fen, or the words that follow the "￥". */
  price?: number | string | undefined;
  /** Marks the rewards that are new in it. */
  activityId?: number;
  /** A cost can be paid when this is called; otherwise the row has said what is missing. */
  onBuy(): void;
}

/** A gift with its rewards, its limit, and one button for whichever way it is sold. Wider: `bind(GiftRow, {}, { w: 640 })`. */
@component('GiftRow')
export class GiftRow extends GiftRowH {
  private gift: GiftRowData | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, this.buy);
  }

  setData(gift: GiftRowData): void {
    this.gift = gift;
    const { state, cost } = gift;
    const isSoldOut = state === PurchaseState.SOLD_OUT;
    this.nameTF.text = gift.name;
    this.rewardStrip.activityId = gift.activityId;
    this.rewardStrip.array = gift.rewards;
    this.limitTF.text = gift.limitText ?? '';
    this.buyBtn.text = captionOf(gift);
    this.costView.visible = state === PurchaseState.COST;
    if (this.costView.visible) this.costView.setCost(cost);
    this.redImg.visible = state === PurchaseState.FREE;
    this.buyBox.visible = !isSoldOut;
    this.soldOutImg.visible = isSoldOut;
    this.giftBox.alpha = isSoldOut ? 0.55 : 1;
  }

  private buy(): void {
    const { gift } = this;
    if (gift?.state !== PurchaseState.COST || gift.cost?.isEnough(true)) gift?.onBuy();
  }
}

function captionOf({ state, price = 0 }: GiftRowData): string {
  if (state === PurchaseState.CHARGE) return `￥${typeof price === 'number' ? price / 100 : price}`;
  if (state === PurchaseState.ADVERTISEMENT) return '观看广告';
  return state === PurchaseState.FREE ? '免费' : '';
}

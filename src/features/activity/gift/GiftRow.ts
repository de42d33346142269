import { component } from '#engine/scene/ClassRegistry';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { priceText } from '#features/payment/price';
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
  /** What a bargain it is: "500%". */
  rebate?: string | undefined;
  /** The price of a gift that is sold for currency or items. */
  cost?: CostSO | CostSOs | undefined;
  /** The row of `ChargeGoodsLO` for a gift that is sold for money. */
  chargeId?: number | undefined;
  /** The button's words, in place of the usual ones; for a gift that is sold out, those of its seal. */
  caption?: string | undefined;
  /** Marks the rewards that are new in it. */
  activityId?: number;
  /** The gift can't be bought now: a tap says why. */
  isBarred?: boolean;
  /** Asked at a tap, before the cost is checked. It tells the player itself what is missing. */
  canBuy?(): boolean;
  /** Called only when the player can pay the cost; otherwise the row has said what is missing. */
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
    this.rebateTag.text = isSoldOut ? '' : gift.rebate;
    this.buyBtn.text = gift.caption ?? captionOf(gift);
    this.buyBtn.gray = !!gift.isBarred;
    this.costView.visible = state === PurchaseState.COST;
    if (this.costView.visible) this.costView.setCost(cost);
    this.redImg.visible = state === PurchaseState.FREE;
    this.buyBox.visible = !isSoldOut;
    this.soldOutImg.skin = isSoldOut ? `seal_${gift.caption ?? '已售完'}` : '';
    this.giftBox.alpha = isSoldOut ? 0.55 : 1;
  }

  private buy(): void {
    const { gift } = this;
    if (!gift || gift.canBuy?.() === false) return;
    if (gift.state !== PurchaseState.COST || gift.cost?.isEnough(true)) gift.onBuy();
  }
}

function captionOf({ state, chargeId }: GiftRowData): string {
  if (state === PurchaseState.CHARGE) return priceText(chargeId);
  if (state === PurchaseState.ADVERTISEMENT) return AdvertisementModule.ins.isSpared ? '领取' : '观看广告';
  return state === PurchaseState.FREE ? '免费' : '';
}

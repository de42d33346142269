import type { GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { ClaimState } from '#model/claim/ClaimState';
import { costMarkup } from '#model/reward/costMarkup';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import type { SevenDayGift, SevenDayModel } from '../SevenDayModel';
import { SevenDayNetCmd } from '../SevenDayNetCmd';
import type { SevenDaysGiftData } from './SevenDaysGiftItem';

type Offer = Pick<GiftRowData, 'state' | 'caption' | 'canBuy' | 'onBuy'>;

const PLACES: Partial<Record<ClaimState, number>> = { [ClaimState.CLAIMABLE]: -1, [ClaimState.CLAIMED]: 1 };

/** The gifts of a day: those to be had at once first, those used up last. */
export function giftRowsOf(model: SevenDayModel, day: number): SevenDaysGiftData[] {
  const placeOf = (gift: SevenDayGift) => PLACES[model.checkIsCanGet(gift)] ?? 0;
  return [...model.giftsOf(day)]
    .sort((a, b) => placeOf(a) - placeOf(b) || a.sort - b.sort)
    .map((gift) => ({
      name: gift.chargeId ? gift.desc : gift.desc + gateText(model, gift),
      rewards: gift.rewards?.list,
      limitText: `限购：${model.timesLeft(gift)}/${gift.limitTimes}`,
      cost: gift.costItems,
      chargeId: gift.chargeId,
      listPrice: gift.chargeId ? undefined : gift.showCostItems?.item1st,
      chargeDesc: gift.chargeId ? gift.chargeDesc : '',
      ...offerOf(model, gift),
    }));
}

/** A yuan counts ten points. */
function gateText(model: SevenDayModel, { type, content }: SevenDayGift): string {
  if (!type) return '';
  const unit = type === 'ACTIVITY_CHARGE' ? 10 : 1;
  const need = Number(content);
  return `（${Math.min(model.getRateByType(type) ?? 0, need) / unit}/${need / unit}）`;
}

function offerOf(model: SevenDayModel, gift: SevenDayGift): Offer {
  const { id, type, costItems, chargeId } = gift;
  const purchase = () => SevenDayNetCmd.ins.purchase(id, model.parser.activityId);
  if (model.timesLeft(gift) === 0) {
    const wasEarned = type && !costItems?.length && !chargeId;
    return { state: PurchaseState.SOLD_OUT, caption: wasEarned ? '已领取' : '已售完', onBuy() {} };
  }
  if (chargeId) return { state: PurchaseState.CHARGE, onBuy: () => SevenDayNetCmd.ins.buyGift(id, chargeId) };
  if (costItems?.length) {
    return {
      state: PurchaseState.COST,
      canBuy: () => model.checkBuyCondition(gift, true),
      onBuy: () => ConfirmWin.openTips(`是否消耗${costMarkup(costItems)}购买？`, purchase),
    };
  }
  if (model.checkBuyCondition(gift))
    return { state: PurchaseState.FREE, caption: type ? '领取' : '免费', onBuy: purchase };
  return { state: PurchaseState.CHARGE, caption: '前往', onBuy: () => MainUIMgr.ins.openFun(UiId.CHARGE) };
}

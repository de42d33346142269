import type { GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { App } from '#framework/App';
import { buyGift } from '../buyGift';
import { type LimitedGift, type LimitedParser, NO_LIMIT } from './LimitedParser';

export function buyLimitedGift(parser: LimitedParser, gift: LimitedGift): void {
  const state = parser.getState(gift.id);
  if (state === PurchaseState.SOLD_OUT) App.tips.toast('已购买');
  else buyGift({ id: gift.id, activityId: gift.activityId, chargeId: gift.chargeId, costs: gift.costItems }, state);
}

export function isEndless(parser: LimitedParser, { id }: LimitedGift): boolean {
  return parser.isInfinite(id) || parser.dailyResidueTimes(id) === NO_LIMIT;
}

/** "限购2/3" */
function limitLeft(parser: LimitedParser, { id }: LimitedGift): string {
  return `限购${parser.dailyResidueTimes(id)}/${parser.dailyTotalTimes(id)}`;
}

/** For a list of `GiftRow`s: the cheapest first, the sold out last. */
export function limitedGiftRows(parser: LimitedParser, limitOf = limitLeft): GiftRowData[] {
  return parser.newServiceGiftLosSort().map((gift) => ({
    name: gift.name,
    rewards: gift.rewards?.list,
    state: parser.getState(gift.id),
    limitText: isEndless(parser, gift) ? '无限次数' : limitOf(parser, gift),
    cost: gift.costItems,
    chargeId: gift.chargeId,
    activityId: parser.activityId,
    onBuy: () => buyLimitedGift(parser, gift),
  }));
}

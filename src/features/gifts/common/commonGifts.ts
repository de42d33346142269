import type { GiftRowData } from '#features/activity/gift/GiftRow';
import type { Id } from '#framework/requests/Commands';
import { buyGift } from '../buyGift';
import type { CommonGift, CommonGiftParser } from './CommonGiftParser';

export function buyCommonGift(parser: CommonGiftParser, giftId: Id): void {
  const gift = parser.giftLo(giftId);
  if (gift) buyGift(gift, parser.purchaseState(giftId));
}

/** "每日限购:2" */
export function limitLeft(parser: CommonGiftParser, gift: CommonGift): string {
  return `${gift.dailyReset ? '每日' : ''}限购:${parser.residueNum(gift.id)}`;
}

export function commonGiftRow(
  parser: CommonGiftParser,
  gift: CommonGift,
  limitText = `限购${parser.residueNum(gift.id)}/${gift.buyLimit}`,
): GiftRowData {
  return {
    name: gift.name,
    rewards: gift.rewards?.list,
    state: parser.purchaseState(gift.id),
    limitText,
    rebate: gift.discountDesc ? `${Number((gift.discountDesc * 100).toFixed(2))}%` : undefined,
    cost: gift.costs,
    chargeId: gift.chargeId,
    activityId: parser.activityId,
    onBuy: () => buyCommonGift(parser, gift.id),
  };
}

/** For a list of `GiftRow`s: all that is on sale, the cheapest first and the sold out last. */
export function commonGiftRows(parser: CommonGiftParser, limitOf?: typeof limitLeft): GiftRowData[] {
  const gifts = parser.giftsData.flatMap(({ id }) => parser.giftLo(id) ?? []);
  return gifts.map((gift) => commonGiftRow(parser, gift, limitOf?.(parser, gift)));
}

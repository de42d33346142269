import type { CommonGiftContent, GiftBought, GiftCharge } from '#features/gifts/records';
import type { Id } from '#framework/requests/Commands';
import { counted } from '#framework/tally';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { activityType, type Run } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { DAILY_GIFTS, MONTH_GIFTS, WEEK_GIFTS } from '../tables/gifts/activities';

function runOf(id: number, player: Player): Run {
  const now = new Date(player.world.now());
  if (id === WEEK_GIFTS) return { days: 7, daysAgo: (now.getDay() + 6) % 7, repeats: true };
  if (id === MONTH_GIFTS) {
    const days = new Date(now.getFullYear(), now.getMonth() + 1, 0).getDate();
    return { days, daysAgo: now.getDate() - 1, repeats: true };
  }
  return DAILY_GIFTS.some((daily) => daily === id) ? { days: 1, repeats: true } : { days: 14 };
}

function onSale(content: CommonGiftContent, giftId: Id | null, times: number) {
  const gift = CommonGiftConfigLO.get(giftId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
  return (content.gifts?.[gift.id] ?? 0) + times <= gift.buyLimit ? gift : refuse('购买次数不足');
}

function count(content: CommonGiftContent, giftId: Id, times: number, player: Player): void {
  content.gifts = counted(content.gifts, giftId, times);
  content.giftsTimes = counted(content.giftsTimes, giftId, times);
  player.tell('GIFT_BUY', times);
}

/** Serves every row of `CommonGiftConfigLO`, whichever feature brings it. */
export default activityType<CommonGiftContent>({
  type: 'COMMON_GIFT',
  runs: runOf,
  content: () => ({}),
  buy({ content }, { goodsId, times }, player): GiftBought & { costs: unknown } {
    const amount = times ?? 1;
    const gift = onSale(content, goodsId, amount);
    if (gift.chargeId) refuse(ErrorCode.FAILED);
    const costs = player.take(gift.costs, amount);
    count(content, gift.id, amount, player);
    return { costs, rewards: player.give(gift.rewards, amount) };
  },
  order({ content }, { itemId }, player) {
    const { id, chargeId, rewards } = onSale(content, itemId, 1);
    const deliver = (): Omit<GiftCharge, 'activityId'> => {
      count(content, id, 1, player);
      content.periodProgress = (content.periodProgress ?? 0) + 1;
      return { businessConfigIds: id, rewardResult: player.give(rewards) };
    };
    return { chargeId, deliver };
  },
  newDay({ id, content }) {
    for (const gift of CommonGiftConfigLO.getMulti(['activityId'], [id]))
      if (gift.dailyReset) delete content.gifts?.[gift.id];
  },
});

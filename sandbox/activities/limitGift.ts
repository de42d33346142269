import { MALL_SILENCED } from '#features/gifts/limit/dayKeys';
import type { LimitedGift } from '#features/gifts/limit/LimitedParser';
import type { LimitedContent } from '#features/gifts/records';
import type { Id } from '#framework/requests/Commands';
import { counted } from '#framework/tally';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { markGreeted } from '../features/clientData';
import { type ActivityKind, activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { RewardResult } from '../game/records';
import { ONE_TIME_MALL, PEARL } from '../tables/gifts/activities';
import { ingredients, KITCHEN } from '../tables/kitchen/kitchen';
import { THEME_BOOST } from '../tables/lotteryEvents/activities';
import { themeRun } from './themeLotteryActivity';

/** The sale of gifts under a daily and a total limit. `onPaid` may give more for each one bought for money. */
export function limitedSale<Content extends LimitedContent>(
  giftOf: (id: Id) => LimitedGift | undefined,
  onPaid?: (gift: LimitedGift, content: Content, player: Player) => RewardResult[],
): Pick<ActivityKind<Content>, 'buy' | 'order' | 'newDay'> {
  const onSale = ({ dailyBuyTimes, buyRecords }: Content, id: Id | null, times: number) => {
    const gift = giftOf(id ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    const fits = (limit: number, bought = 0) => limit <= 0 || bought + times <= limit;
    const isLeft = fits(gift.dailyLimit, dailyBuyTimes?.[gift.id]) && fits(gift.totalLimit, buyRecords?.[gift.id]);
    return isLeft ? gift : refuse('购买次数不足');
  };
  const count = (content: Content, id: Id, times: number) => {
    content.dailyBuyTimes = counted(content.dailyBuyTimes, id, times);
    content.buyRecords = counted(content.buyRecords, id, times);
  };
  return {
    buy({ content }, { goodsId, times }, player) {
      const amount = times ?? 1;
      const gift = onSale(content, goodsId, amount);
      if (gift.chargeId) refuse(ErrorCode.FAILED);
      const costs = player.take(gift.costItems, amount);
      count(content, gift.id, amount);
      return { costs, rewards: player.give(gift.rewards, amount) };
    },
    order({ content }, { itemId }, player) {
      const gift = onSale(content, itemId, 1);
      const deliver = () => {
        count(content, gift.id, 1);
        const bonus = onPaid?.(gift, content, player) ?? [];
        return { businessConfigIds: gift.id, rewardResult: [...player.give(gift.rewards), ...bonus] };
      };
      return { chargeId: gift.chargeId, deliver };
    },
    newDay({ content }) {
      content.dailyBuyTimes = {};
    },
  };
}

export default activityType<LimitedContent>({
  type: 'LIMIT_GIFT',
  runs: (id, player) => (id === THEME_BOOST ? themeRun(id, player) : { days: 14 }),
  content(_id, player) {
    markGreeted(player, MALL_SILENCED);
    return {};
  },
  veteran({ id }, player) {
    if (id === ONE_TIME_MALL) player.give(`2_${PEARL}_520`);
    if (id === KITCHEN)
      player.give(ingredients({ chicken: 4, lotusLeaf: 6, wine: 1, fish: 2, mushroom: 8, spices: 5 }));
  },
  ...limitedSale((id) => LimitGiftConfigLO.get(id)),
});

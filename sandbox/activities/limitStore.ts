import type { StoreContent } from '#features/themedEvents/gala/store/records';
import { getLimitStoreBuyLo, isStoreOpen, withSpent } from '#features/themedEvents/gala/store/storeGoods';
import { LimitStoreBaseConfigLO } from '#tables/gala/LimitStoreBaseConfigLO';
import { LimitStoreBuyConfigLO } from '#tables/gala/LimitStoreBuyConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { limitedSale } from './limitGift';

const sale = limitedSale<StoreContent>(getLimitStoreBuyLo);

export default activityType<StoreContent>({
  ...sale,
  type: 'LIMIT_STORE',
  runs: (_id, player) => ({ days: 7, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content: () => ({}),
  veteran({ content }) {
    content.cost = { CURRENCY: { 1: 850 } };
  },
  buy(activity, args, player) {
    const { content } = activity;
    const store = LimitStoreBaseConfigLO.get(LimitStoreBuyConfigLO.get(args.goodsId ?? 0)?.baseId ?? 0);
    if (!store) refuse(ErrorCode.NOT_FOUND);
    if (!isStoreOpen(content.cost, store)) refuse('商店未解锁');
    const bought = sale.buy?.(activity, args, player);
    const price = getLimitStoreBuyLo(args.goodsId ?? 0)?.costItems?.item1st;
    if (price) content.cost = withSpent(content.cost, price, price.amount * (args.times ?? 1));
    return bought;
  },
});

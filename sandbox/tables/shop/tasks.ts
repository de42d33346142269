import type { DailyPlan, TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  {
    level: 12,
    text: '在商城购买1次物品',
    counts: 'MALL_BUY',
    go: 'MALL_ENTER',
    guide: { template: 'MallExchangeItemsGuide', param: 'MALL_ENTER,1' },
  },
];

export const daily: DailyPlan[] = [{ text: '在商城购买1次物品', counts: 'MALL_BUY', go: 'MALL_ENTER' }];

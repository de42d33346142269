import { levelOf } from '#sandbox/functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  opening(levelOf('MALL_ENTER'), '商城'),
  {
    level: 14,
    text: '在商城购买1次物品',
    counts: 'MALL_BUY',
    go: 'MALL_ENTER',
    guide: { template: 'MallExchangeItemsGuide', param: 'MALL_ENTER,1' },
  },
];

export const daily: DailyPlan[] = [{ text: '在商城购买1次物品', counts: 'MALL_BUY', go: 'MALL_ENTER' }];

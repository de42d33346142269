import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { byTaskBar } from '../tasks/road';

export const daily: DailyPlan[] = [{ text: '领取或购买1次每日礼包', counts: 'GIFT_BUY', go: 'PERIOD_GIFT' }];

export const trunk: TrunkPlan[] = [
  {
    level: 17,
    text: '领取1次免费的每日礼包',
    counts: 'GIFT_BUY',
    go: 'PERIOD_GIFT',
    guide: byTaskBar('PeriodGiftWin/buyBtn'),
  },
];

import type { TrunkPlan } from '../tasks/plans';
import { byTaskBar } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  {
    level: 13,
    order: 1,
    text: '领取1次基金的免费奖励',
    counts: 'FUND_DRAW',
    go: 'FUND',
    guide: byTaskBar('FundWin/redImg'),
  },
];

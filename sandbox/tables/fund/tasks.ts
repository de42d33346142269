import type { TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [{ level: 10, text: '领取1次基金的免费奖励', counts: 'FUND_DRAW', go: 'FUND' }];

import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { IMMORTAL_LEVEL, VISITING_CARD } from './immortals';

export const trunk: TrunkPlan[] = [
  opening(IMMORTAL_LEVEL, '仙缘'),
  {
    level: IMMORTAL_LEVEL,
    order: 1,
    text: '邀约1位仙人',
    counts: 'IMMORTAL_INVITED',
    go: 'IMMORTAL',
    rewards: '2_1501_10,2_1503_2',
    guide: { template: 'ImmortalInviteGuide', param: '7501' },
  },
  {
    level: IMMORTAL_LEVEL,
    order: 2,
    text: '向仙人赠礼1次',
    counts: 'IMMORTAL_GIFT',
    go: 'IMMORTAL',
    rewards: `2_${VISITING_CARD}_1`,
    guide: { template: 'ImmortalSendGiftGuide', param: '7501' },
  },
];

export const daily: DailyPlan[] = [{ text: '向仙人赠礼3次', counts: 'IMMORTAL_GIFT', complete: 3, go: 'IMMORTAL' }];

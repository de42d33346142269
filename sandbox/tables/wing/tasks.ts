import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { WING_FOOD, WING_LEVEL, WING_SOUL, WING_STAGE_PILL } from './wings';

export const trunk: TrunkPlan[] = [
  opening(WING_LEVEL, '瑞兽', `2_${WING_FOOD}_10`),
  {
    level: WING_LEVEL,
    order: 1,
    text: '将瑞兽升至2级',
    counts: 'WING_LEVEL',
    complete: 2,
    go: 'WING',
    rewards: `2_${WING_FOOD}_30,2_${WING_STAGE_PILL}_1,2_${WING_SOUL}_5`,
    guide: { template: 'PetUpgradeGuide' },
  },
];

export const weekly: DailyPlan[] = [{ text: '喂食瑞兽30次', counts: 'WING_FEED', complete: 30, go: 'WING' }];

import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { WING_FOOD, WING_LEVEL, WING_SOUL, WING_STAGE_PILL } from './wings';

const reachLevel = (level: number, complete: number, rewards: string): TrunkPlan => ({
  level,
  order: 1,
  text: `将瑞兽升至${complete}级`,
  counts: 'WING_LEVEL',
  complete,
  go: 'WING',
  rewards,
  guide: { template: 'PetUpgradeGuide' },
});

/** Each task brings what the next one needs. */
export const trunk: TrunkPlan[] = [
  opening(WING_LEVEL, '瑞兽', `2_${WING_FOOD}_10`),
  reachLevel(WING_LEVEL, 2, `2_${WING_FOOD}_30,2_${WING_STAGE_PILL}_1,2_${WING_SOUL}_5`),
  reachLevel(65, 5, `2_${WING_FOOD}_60,2_${WING_SOUL}_5`),
  reachLevel(125, 10, `2_${WING_FOOD}_100,2_${WING_STAGE_PILL}_2`),
];

/** The daily task pays for more than it takes. */
export const daily: DailyPlan[] = [
  { text: '喂食瑞兽5次', counts: 'WING_FEED', complete: 5, go: 'WING', rewards: `2_${WING_FOOD}_30` },
];

export const weekly: DailyPlan[] = [{ text: '喂食瑞兽30次', counts: 'WING_FEED', complete: 30, go: 'WING' }];

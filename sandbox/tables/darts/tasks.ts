import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { OPENING_LEVEL as level, TICKET } from './weapons';

const draw = { level, text: '淬炼1次暗器，查看概率', go: 'WEAPON_LOTTERY' };

/** Each task brings what the next one needs. */
export const trunk: TrunkPlan[] = [
  opening(level, '暗器', `2_${TICKET}_10`),
  { ...draw, text: '淬炼1次暗器', counts: 'DARTS_LOTTERY', isSilent: true, guide: { template: 'DartsLotteryGuide' } },
  {
    ...draw,
    counts: 'NORMAL',
    guide: { template: 'DartsLotteryBackGuide', templateComplete: 'MartialArtsLotteryBackGuide' },
  },
  { level, text: '装配1件暗器', counts: 'DARTS_DEPLOYED', go: 'WEAPON', guide: { template: 'DartsWearGuide' } },
  {
    level,
    text: '暗器强化到2级',
    counts: 'DARTS_LEVEL',
    complete: 2,
    go: 'WEAPON',
    guide: { template: 'DartsRefineGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '淬炼暗器100次', counts: 'DARTS_LOTTERY', complete: 100, go: 'WEAPON_LOTTERY' },
];

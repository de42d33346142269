import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { OPENING_LEVEL as level, TICKET } from './weapons';

/** Each brings what the next needs. */
export const trunk: TrunkPlan[] = [
  { level, text: '击败20名敌人，寻得玄铁', counts: 'KILL_MONSTER', complete: 20, rewards: `2_${TICKET}_10` },
  {
    level,
    text: '淬炼1次暗器',
    counts: 'DARTS_LOTTERY',
    go: 'WEAPON_LOTTERY',
    guide: { template: 'DartsLotteryGuide' },
  },
  { level, text: '查看淬炼概率', counts: 'NORMAL', go: 'WEAPON_LOTTERY', guide: { template: 'DartsLotteryBackGuide' } },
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

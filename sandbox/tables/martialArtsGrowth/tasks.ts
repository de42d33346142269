import { firstStarId } from '../martialArts/martialArts';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';

const guide = (template: string, param = '') => ({ template, templateComplete: 'MartialArtsUpgradBackGuide', param });

const reachLevel = (level: number, complete: number, rewards: string): TrunkPlan => ({
  level,
  text: `任意功法升至${complete}级`,
  counts: 'MARTIAL_ARTS_LEVEL',
  complete,
  go: 'MARTIAL_ARTS_ENTER',
  rewards,
  guide: guide('MartialArtsUpgradGuide', `${complete}`),
});

/** Each brings what the next one takes. */
export const trunk: TrunkPlan[] = [
  reachLevel(2, 2, '2_1102_30,0_0_6000'),
  reachLevel(4, 10, '2_1102_20,0_0_5000'),
  {
    level: 4,
    order: 1,
    text: '任意功法突破1次',
    counts: 'MARTIAL_ARTS_STAGE',
    complete: 2,
    go: 'MARTIAL_ARTS_ENTER',
    rewards: `209_${firstStarId(1)}_2,0_0_20000`,
    guide: guide('MartialArtsZhidingStarUpStageGuide', '5'),
  },
  {
    level: 6,
    text: '任意功法升星1次',
    counts: 'MARTIAL_ARTS_STARS_GAINED',
    go: 'MARTIAL_ARTS_ENTER',
    guide: guide('MartialArtsUpStarGuide', '1'),
  },
];

export const daily: DailyPlan[] = [
  { text: '提升功法等级3次', counts: 'MARTIAL_ARTS_LEVEL_UP', complete: 3, go: 'MARTIAL_ARTS_UPGRAD' },
];

export const weekly: DailyPlan[] = [
  { text: '功法升星3次', counts: 'MARTIAL_ARTS_STAR_UP', complete: 3, go: 'MARTIAL_ARTS_CULTIVATE_ENTER' },
];

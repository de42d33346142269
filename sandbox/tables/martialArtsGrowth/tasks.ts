import { Plot } from '../guides/plots';
import { art } from '../martialArts/martialArts';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';

const guide = (template: string, param = '') => ({ template, templateComplete: 'MartialArtsUpgradBackGuide', param });

const go = 'MARTIAL_ARTS_ENTER';
/** The level limit of the first stage. */
const LEVEL_LIMIT = 10;

/** What four of the higher breakthroughs take beside notes. */
const SPARE_CARDS = `${art(1, 4)},${art(13, 2)}`;

const reachLevel = (level: number, complete: number, rewards: string, plotId?: number): TrunkPlan => ({
  level,
  order: 1,
  text: `任意功法升至${complete}级`,
  counts: 'MARTIAL_ARTS_LEVEL',
  complete,
  go,
  rewards,
  guide: { ...guide('MartialArtsUpgradGuide', `${complete}`), plotId },
});

const breakThrough = (level: number, complete: number, rewards: string): TrunkPlan => ({
  level,
  order: 1,
  text: complete > 1 ? `功法累计突破${complete}次` : '任意功法突破1次',
  counts: 'MARTIAL_ARTS_STAGE_UP',
  complete,
  go,
  rewards,
  guide: guide('MartialArtsZhidingStarUpStageGuide', '6'),
});

/** Each task brings what the next one takes. */
export const trunk: TrunkPlan[] = [
  reachLevel(3, 3, '2_1102_10,0_0_6000', Plot.RAISING),
  reachLevel(5, LEVEL_LIMIT, '2_1102_20,0_0_5000'),
  breakThrough(6, 1, `${art(1, 2)},0_0_20000`),
  {
    level: 7,
    text: '任意功法升星1次',
    counts: 'MARTIAL_ARTS_STARS_GAINED',
    go,
    rewards: '2_1102_60,0_0_10000',
    guide: guide('MartialArtsUpStarGuide', '1'),
  },
  {
    level: 8,
    order: 1,
    text: '轻功提升2级',
    counts: 'QING_GONG_LEVEL_UP',
    complete: 2,
    go,
    rewards: '2_1102_10,0_0_5000',
    guide: guide('MartialArtsZhidingTypeUpgradGuide', 'QING_GONG'),
  },
  {
    level: 13,
    order: 1,
    text: '功法累计提升30级',
    counts: 'MARTIAL_ARTS_LEVEL_UP',
    complete: 30,
    go,
    rewards: '2_1102_30,0_0_20000',
    guide: guide('MartialArtsUpgradGuide'),
  },
  breakThrough(24, 4, '2_1102_100,0_0_20000'),
  // All functions are open by now. Between the last bosses these tasks keep the martial arts growing.
  ...Array.from({ length: 10 }, (_, index) => {
    const level = 55 + 10 * index;
    return breakThrough(level, 8 + 4 * index, `2_1102_${7 * level},0_0_${4000 * level},${SPARE_CARDS}`);
  }),
];

export const daily: DailyPlan[] = [
  { text: '提升功法等级3次', counts: 'MARTIAL_ARTS_LEVEL_UP', complete: 3, go: 'MARTIAL_ARTS_ENTER' },
];

export const weekly: DailyPlan[] = [
  { text: '功法升星3次', counts: 'MARTIAL_ARTS_STAR_UP', complete: 3, go: 'MARTIAL_ARTS_CULTIVATE_ENTER' },
];

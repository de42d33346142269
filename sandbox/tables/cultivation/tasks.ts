import type { DailyPlan } from '../tasks/plans';

/** On the main line they would stop a player who has no card of six stars yet. */
export const weekly: DailyPlan[] = [
  {
    text: '镶嵌2份潜修素材',
    counts: 'CULTIVATE_MATERIAL',
    complete: 2,
    go: 'MARTIAL_ARTS_UPGRAD',
    rewards: '1011_1_20,1011_3_10,2_1923_20',
  },
];

export const daily: DailyPlan[] = [
  {
    text: '推演心法1次',
    counts: 'ZHAOSHI_UP_LV',
    go: 'MARTIAL_ARTS_UPGRAD',
    rewards: '1011_1_5,1011_3_3,2_1921_20',
  },
];

import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  opening(6, '图鉴'),
  {
    level: 6,
    text: '激活2门功法图鉴',
    counts: 'MARTIAL_ARTS_HANDBOOK',
    complete: 2,
    go: 'MARTIAL_ARTS_HANDBOOK',
    rewards: '1000_1_1,2_1921_30',
    guide: { template: 'MartialArtsHandbookGuide' },
  },
  {
    level: 15,
    text: '为功法穿戴1门心法',
    counts: 'ZHAOSHI_WEAR',
    go: 'MARTIAL_ARTS_UPGRAD',
    rewards: '1000_2_1,2_1921_60,2_1922_10',
    guide: { template: 'MartialArtsZhaoshiWearGuide', templateComplete: 'MartialArtsUpgradBackGuide' },
  },
];

export const weekly: DailyPlan[] = [
  {
    text: '推演心法3次',
    counts: 'ZHAOSHI_UP_LV',
    complete: 3,
    go: 'MARTIAL_ARTS_ZHAOSHI_HANDBOOK',
    rewards: '2_1922_10',
  },
];

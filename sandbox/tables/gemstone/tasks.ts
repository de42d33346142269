import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { byTaskBar, opening } from '../tasks/road';
import { gemItem, gems, OPEN_LEVEL as level } from './gemstones';

const guide = (template: string) => ({ template, templateComplete: 'MartialArtsUpgradBackGuide' });

export const trunk: TrunkPlan[] = [
  opening(level, '注解'),
  {
    level,
    order: 1,
    text: '为1门功法选择流派',
    counts: 'GEMSTONE_STYLE',
    go: 'MARTIAL_ARTS_ENTER',
    // One gem for each style, as the player may have chosen any of them.
    rewards: [1, 4, 7].map((kindId) => gems(kindId, 1, 1)).join(),
    guide: guide('MartialArtsGemstoneSelectStyleGuide'),
  },
  {
    level,
    order: 2,
    text: '镶嵌1份注解',
    counts: 'GEMSTONE_INLAY',
    go: 'MARTIAL_ARTS_ENTER',
    rewards: `${gemItem('STONE', 30)},${gemItem('CANDLE', 2)}`,
    guide: guide('MartialArtsGemstoneWearGuide'),
  },
  {
    level,
    order: 3,
    text: '合成1次宝石',
    counts: 'GEMSTONE_COMPOSE',
    go: 'GEMSTONE_COMPOSITE',
    rewards: gemItem('STONE', 30),
    guide: byTaskBar('GEMSTONE_COMPOSITE', 'GemstoneMainScene/compositeBtn'),
  },
];

export const daily: DailyPlan[] = [
  {
    text: '合成1次宝石',
    counts: 'GEMSTONE_COMPOSE',
    go: 'GEMSTONE_COMPOSITE',
    rewards: `${gemItem('STONE', 30)},${gemItem('CANDLE', 2)}`,
  },
];

export const weekly: DailyPlan[] = [
  {
    text: '合成10次宝石',
    counts: 'GEMSTONE_COMPOSE',
    complete: 10,
    go: 'GEMSTONE_COMPOSITE',
    rewards: `${gemItem('INK', 20)},${gemItem('WATER', 5)}`,
  },
];

import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { equipItem, equipReward, LAST_STAGE, OPEN_LEVEL as level } from './equips';

const QUALITY_LEVEL = 42;
const go = 'MARTIAL_ARTS_EQUIP';
const guide = (template: string) => ({ template, templateComplete: 'MartialArtsEquipBackGuide' });
const set = (school: number, quality: number) => [1, 2, 3, 4].map((slot) => equipReward(school, quality, slot)).join();

/** Each task brings what the next one needs. */
export const trunk: TrunkPlan[] = [
  opening(level, '招式', set(0, 1)),
  {
    level,
    order: 2,
    text: '穿戴1个招式',
    counts: 'MARTIAL_ARTS_EQUIP_WEAR',
    go,
    rewards: equipItem('STONE', 20),
    guide: guide('MartialArtsEquipWearGuide'),
  },
  {
    level,
    order: 3,
    text: '强化1次招式',
    counts: 'MARTIAL_ARTS_EQUIP_REFINE',
    go,
    rewards: `${equipItem('PAGE', 24)},${equipItem('INCENSE', 5)}`,
    guide: guide('MartialArtsEquipRefineGuide'),
  },
  {
    level,
    order: 4,
    text: '尝试1次招式升阶',
    counts: 'MARTIAL_ARTS_EQUIP_STAGE_UP',
    go,
    // Raising a stage may fail, so this is enough for many tries.
    rewards: `${equipItem('PAGE', 40)},${equipItem('INCENSE', 10)}`,
    guide: guide('MartialArtsEquipUpStageGuide'),
  },
  {
    level: QUALITY_LEVEL,
    text: `将1个招式升至${LAST_STAGE}阶`,
    counts: 'MARTIAL_ARTS_EQUIP_STAGE',
    complete: LAST_STAGE,
    go,
    rewards: `${equipReward(0, 1, 1)},${equipItem('ESSENCE', 1)}`,
    guide: guide('MartialArtsEquipUpStageGuide'),
  },
  {
    level: QUALITY_LEVEL,
    text: '招式升品1次',
    counts: 'MARTIAL_ARTS_EQUIP_QUALITY_UP',
    go,
    rewards: set(1, 2),
    guide: guide('MartialArtsEquipUpQualityGuide'),
  },
];

export const daily: DailyPlan[] = [
  {
    text: '强化1次招式',
    counts: 'MARTIAL_ARTS_EQUIP_REFINE',
    go,
    rewards: `${equipItem('NOTES', 3)},${equipItem('PAGE', 10)}`,
  },
];

export const weekly: DailyPlan[] = [
  {
    text: '尝试5次招式升阶',
    counts: 'MARTIAL_ARTS_EQUIP_STAGE_UP',
    complete: 5,
    go,
    rewards: `${equipReward(2, 3, 2)},${equipItem('ESSENCE', 3)},${equipItem('TEA', 5)}`,
  },
];

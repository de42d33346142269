import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { PetItem } from './companions';

const wine = (amount: number) => `2_${PetItem.WINE}_${amount}`;
const guide = (template: string) => ({ template, templateComplete: 'PetBackGuide' });

export const trunk: TrunkPlan[] = [
  { level: 10, order: 2, text: '击败10名敌人，结识侠客', counts: 'KILL_MONSTER', complete: 10, rewards: '103_1_1' },
  {
    level: 10,
    order: 3,
    text: '上阵1名侠客',
    counts: 'PET_LINEUP',
    go: 'PET',
    rewards: wine(20),
    guide: guide('PetLineupGuide'),
  },
  {
    level: 10,
    order: 4,
    text: '将1名侠客升至3级',
    counts: 'PET_LEVEL',
    complete: 3,
    go: 'PET',
    rewards: '2_13102_20',
    guide: guide('PetUpLevelGuide'),
  },
  { level: 20, text: '激活1个侠客羁绊', counts: 'PET_TRAMMEL', go: 'PET_FETTER', rewards: wine(30) },
  { level: 20, text: '上阵2名侠客', counts: 'PET_LINEUP', complete: 2, go: 'PET', rewards: '2_13101_30' },
];

export const daily: DailyPlan[] = [{ text: '提升1次侠客等级', counts: 'PET_LEVEL_UP', go: 'PET', rewards: wine(20) }];

export const weekly: DailyPlan[] = [
  {
    text: '提升10次侠客等级',
    counts: 'PET_LEVEL_UP',
    complete: 10,
    go: 'PET',
    rewards: `2_${PetItem.WASH}_30,2_${PetItem.WASH_LOCK}_5,2_${PetItem.SOUL}_20`,
  },
];

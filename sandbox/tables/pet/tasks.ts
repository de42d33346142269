import { levelOf } from '#sandbox/functions/levels';
import { Plot } from '../guides/plots';
import { Ticket } from '../lottery/pools';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { byTaskBar, opening } from '../tasks/road';
import { PetItem } from './companions';

const wine = (amount: number) => `2_${PetItem.WINE}_${amount}`;
const guide = (template: string) => ({ template, templateComplete: 'PetBackGuide' });

const reachLevel = (level: number, complete: number, rewards: string): TrunkPlan => ({
  level,
  text: `将1名侠客升至${complete}级`,
  counts: 'PET_LEVEL',
  complete,
  go: 'PET',
  rewards,
  guide: guide('PetUpLevelGuide'),
});

export const trunk: TrunkPlan[] = [
  opening(levelOf('PET'), '侠客', '103_1_1'),
  {
    level: 10,
    order: 3,
    text: '上阵1名侠客',
    counts: 'PET_LINEUP',
    go: 'PET',
    rewards: wine(20),
    guide: { ...guide('PetLineupGuide'), plotId: Plot.COMPANION },
  },
  { ...reachLevel(10, 3, `2_${Ticket.COMPANION}_1,103_2_1`), order: 4 },
  {
    level: 20,
    text: '激活1个侠客羁绊',
    counts: 'PET_TRAMMEL',
    go: 'PET_FETTER',
    rewards: wine(30),
    guide: { ...byTaskBar('PET_FETTER', 'PetScene/activeBtn'), templateComplete: 'PetBackGuide' },
  },
  {
    level: 20,
    text: '上阵2名侠客',
    counts: 'PET_LINEUP',
    complete: 2,
    go: 'PET',
    rewards: '2_13101_30',
    guide: guide('PetLineupGuide'),
  },
  reachLevel(60, 10, wine(30)),
  reachLevel(105, 20, wine(60)),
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

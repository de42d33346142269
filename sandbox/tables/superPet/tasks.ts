import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { EGGS, Item } from './beasts';

const level = 45;
const [egg, betterEgg] = EGGS;

const reachLevel = (playerLevel: number, complete: number, rewards: string): TrunkPlan => ({
  level: playerLevel,
  text: `灵宠升到${complete}级`,
  counts: 'SUPER_PET_LEVEL',
  complete,
  go: 'SUPER_PET',
  rewards,
  guide: { template: 'SuperPetUpgradeGuide' },
});

/** Each task brings what the next one needs. */
export const trunk: TrunkPlan[] = [
  opening(level, '灵宠', `2_${egg.id}_1`),
  {
    level,
    text: '将1枚灵蛋放入灵窝',
    counts: 'SUPER_PET_INCUBATE',
    go: 'SUPER_PET_INCUBATE',
    guide: { template: 'SuperPetIncubateGuide', param: `${egg.id}` },
  },
  {
    level,
    text: '孵出1只灵宠',
    counts: 'SUPER_PET_OWNED',
    go: 'SUPER_PET_INCUBATE',
    guide: { template: 'SuperPetHatchGuide' },
  },
  {
    level,
    text: '上阵1只灵宠',
    counts: 'SUPER_PET_BATTLE',
    go: 'SUPER_PET',
    rewards: `2_${Item.FOOD}_200`,
    guide: { template: 'SuperPetDeployGuide' },
  },
  reachLevel(level, 2, `2_${betterEgg.id}_1`),
  reachLevel(75, 5, `2_${Item.FOOD}_400`),
  reachLevel(115, 10, `2_${Item.FOOD}_400`),
];

export const daily: DailyPlan[] = [
  {
    text: '喂灵宠20份灵兽粮',
    counts: `SPEND_ITEM_${Item.FOOD}`,
    complete: 20,
    go: 'SUPER_PET',
    rewards: `2_${Item.FOOD}_150`,
  },
];

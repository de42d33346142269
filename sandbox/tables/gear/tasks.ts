import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { GEAR_LEVEL } from './equipSlots';
import { SOUL_DEW, SOUL_LEVEL, SOUL_SAND, singleIdOf } from './souls';

const refineSoul = (level: number, complete: number, rewards: string): TrunkPlan => ({
  level,
  order: 3,
  text: `将1个器魂部位强化至${complete}级`,
  counts: 'SOUL_REFINE_LEVEL',
  complete,
  go: 'EQUIPMENT',
  rewards,
  guide: { template: 'EquipmentUpgradeGuide' },
});

/** By then a player has long had souls for that many slots. */
const wearSouls = (level: number, complete: number): TrunkPlan => ({
  level,
  text: `穿戴${complete}件器魂`,
  counts: 'SOUL_WORN',
  complete,
  go: 'EQUIPMENT',
  rewards: `2_${SOUL_SAND}_200`,
  guide: { template: 'EquipmentLineupGuide', param: 'EMPTY' },
});

export const trunk: TrunkPlan[] = [
  opening(GEAR_LEVEL, '装备掉落'),
  {
    level: GEAR_LEVEL,
    text: '穿戴1件装备',
    counts: 'EQUIP_WORN',
    rewards: '2_1304_1',
    guide: { template: 'EquipWearGuide' },
  },
  { level: 9, order: 1, text: '穿戴3件装备', counts: 'EQUIP_WORN', complete: 3, guide: { template: 'EquipWearGuide' } },
  opening(SOUL_LEVEL, '器魂', `1001_${singleIdOf(2, 0)}_1`),
  {
    level: SOUL_LEVEL,
    order: 2,
    text: '穿戴1件器魂',
    counts: 'SOUL_WORN',
    go: 'EQUIPMENT',
    rewards: `2_${SOUL_SAND}_200`,
    guide: { template: 'EquipmentLineupGuide' },
  },
  refineSoul(SOUL_LEVEL, 2, `1001_${singleIdOf(3, 0)}_1,2_${SOUL_DEW}_10`),
  wearSouls(55, 4),
  wearSouls(65, 8),
  refineSoul(85, 4, `2_${SOUL_SAND}_200`),
];

export const daily: DailyPlan[] = [
  { text: '分解5件装备', counts: 'EQUIP_DECOMPOSE', complete: 5, go: 'MAIN_ENTER' },
  { text: '强化1次器魂', counts: 'SOUL_REFINE', go: 'EQUIPMENT', rewards: `2_${SOUL_SAND}_150` },
];

export const weekly: DailyPlan[] = [
  { text: '强化器魂10次', counts: 'SOUL_REFINE', complete: 10, go: 'EQUIPMENT' },
  { text: '洗练器魂3次', counts: 'SOUL_WASH', complete: 3, go: 'EQUIPMENT' },
];

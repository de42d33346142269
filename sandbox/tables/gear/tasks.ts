import type { DailyPlan, TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  {
    level: 1,
    order: -4,
    text: '穿戴1件装备',
    counts: 'EQUIP_WORN',
    go: 'MAIN_ENTER',
    guide: { template: 'EquipWearGuide' },
  },
  { level: 8, text: '穿戴4件装备', counts: 'EQUIP_WORN', complete: 4, go: 'MAIN_ENTER' },
];

export const daily: DailyPlan[] = [{ text: '分解5件装备', counts: 'EQUIP_DECOMPOSE', complete: 5, go: 'MAIN_ENTER' }];

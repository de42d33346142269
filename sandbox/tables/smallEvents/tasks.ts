import type { TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  { level: 26, text: '转动1次翡翠转盘', counts: 'SUPER_WHEEL_DRAW', go: 'SUPER_WHEEL' },
];

import type { TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  { level: 10, text: '在千抽中抽取1组武学', counts: 'THOUSAND_DRAW', go: 'THOUSAND_LOTTERY' },
];

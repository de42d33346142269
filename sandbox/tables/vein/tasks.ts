import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { elixirIdOf, VEIN_LEVEL, WARM_HERB } from './veins';

export const trunk: TrunkPlan[] = [
  opening(VEIN_LEVEL, '经脉', `2_${elixirIdOf(1, 3)}_2,0_0_2000`),
  {
    level: VEIN_LEVEL,
    order: 1,
    text: '冲击1次穴位',
    counts: 'VEIN_STRIKE',
    go: 'VEIN',
    rewards: `2_${elixirIdOf(1, 1)}_10,2_${WARM_HERB}_20`,
    guide: { template: 'VeinChongGuide' },
  },
];

export const weekly: DailyPlan[] = [{ text: '温养穴位10次', counts: 'VEIN_WARM', complete: 10, go: 'VEIN' }];

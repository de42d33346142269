import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('BODBIDHARMA_TRAIL');

export const trunk: TrunkPlan[] = [
  opening(level, '铜人阵'),
  {
    level,
    text: '挑战1次铜人阵',
    counts: 'DHARMA_ATTACK',
    go: 'BODBIDHARMA_TRAIL',
    guide: { template: 'DharmaBattleGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '闯过10波铜人阵', counts: 'DHARMA_WIN', complete: 10, go: 'BODBIDHARMA_TRAIL' },
];

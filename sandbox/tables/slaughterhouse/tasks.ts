import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('ABATTOIR');

export const trunk: TrunkPlan[] = [
  opening(level, '修罗场'),
  {
    level,
    text: '进入修罗场',
    counts: 'NORMAL',
    go: 'ABATTOIR',
    guide: { template: 'AbattoirGuide' },
  },
];

export const daily: DailyPlan[] = [{ text: '在修罗场挑战3次', counts: 'ABATTOIR_FIGHT', complete: 3, go: 'ABATTOIR' }];

import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('COPIES_BREAK');

export const trunk: TrunkPlan[] = [
  opening(level, '六扇门试炼'),
  {
    level,
    text: '挑战1名要犯',
    counts: 'COPIES_ATTACK',
    go: 'COPIES_BREAK',
    guide: { template: 'CopiesGuide', templateComplete: 'CopiesBackGuide', param: '1' },
  },
];

export const daily: DailyPlan[] = [{ text: '扫荡1次六扇门试炼', counts: 'COPIES_SWEEP', go: 'COPIES_BREAK' }];

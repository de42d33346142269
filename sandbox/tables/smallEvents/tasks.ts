import type { TrunkPlan } from '../tasks/plans';
import { byTaskBar } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  {
    level: 34,
    text: '转动1次翡翠转盘',
    counts: 'SUPER_WHEEL_DRAW',
    go: 'SUPER_WHEEL',
    guide: byTaskBar('SuperWheelWin/oneLotteryBox'),
  },
];

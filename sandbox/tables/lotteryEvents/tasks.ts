import type { TrunkPlan } from '../tasks/plans';
import { byTaskBar } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  {
    level: 11,
    text: '在百抽中抽取1组功法',
    counts: 'THOUSAND_DRAW',
    go: 'THOUSAND_LOTTERY',
    guide: byTaskBar('ThousandLotteryWin/lotteryBtn'),
  },
];

import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { boxes } from '../treasureBox/boxes';

const level = levelOf('EVILVALLEY');

export const trunk: TrunkPlan[] = [
  opening(level, '百凶谷'),
  {
    level,
    order: 1,
    text: '在百凶谷获胜1次',
    counts: 'EVIL_VALLEY_WON',
    go: 'EVILVALLEY',
    rewards: boxes(3, 1),
    guide: { template: 'EvilValleyGuide' },
  },
];

export const daily: DailyPlan[] = [
  { text: '挑战或扫荡百凶谷3次', counts: 'EVIL_VALLEY', complete: 3, go: 'EVILVALLEY', rewards: boxes(1, 2) },
];

export const weekly: DailyPlan[] = [
  { text: '挑战或扫荡百凶谷30次', counts: 'EVIL_VALLEY', complete: 30, go: 'EVILVALLEY', rewards: boxes(3, 1) },
];

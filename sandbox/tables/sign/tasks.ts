import { levelOf } from '#sandbox/functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { byTaskBar, opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  opening(levelOf('SIGN'), '福利'),
  { level: 7, order: -1, text: '完成1次签到', counts: 'SIGN', go: 'SIGN', guide: byTaskBar('StorageBoxWin/dueImg') },
];

export const daily: DailyPlan[] = [{ text: '完成今日签到', counts: 'SIGN', go: 'SIGN' }];

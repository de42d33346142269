import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { BLOCKS } from './mainLine';

/** The first blocks one by one, later the leaders. */
const passes = BLOCKS.filter(({ id, step }) => id <= 3 || (id <= 25 && step % 5 === 0)).map(
  ({ id, chapter, step, level }) => ({
    level,
    order: 1,
    text: `通关主线${chapter}-${step}`,
    counts: 'HANG_BLOCK',
    complete: id,
    go: 'MAIN_ENTER',
    guide: { template: 'HangBattleBossGuide', templateComplete: 'MainBackGuide' },
  }),
);

export const trunk: TrunkPlan[] = [
  { level: 1, order: -5, text: '击败5个敌人', counts: 'KILL_MONSTER', complete: 5, go: 'MAIN_ENTER' },
  {
    level: 5,
    text: '挑战首领时切换倍速',
    counts: 'NORMAL',
    go: 'MAIN_ENTER',
    guide: { template: 'BattleAddSpeedGuide' },
  },
  { level: 8, text: '使用1次挂机加速', counts: 'SWEEP', go: 'MAIN_ENTER' },
  ...passes,
];

export const daily: DailyPlan[] = [
  { text: '击败100名敌人', counts: 'KILL_MONSTER', complete: 100, go: 'MAIN_ENTER' },
  { text: '使用1次挂机加速', counts: 'SWEEP', go: 'MAIN_ENTER' },
];

export const weekly: DailyPlan[] = [
  { text: '击败2000名敌人', counts: 'KILL_MONSTER', complete: 2000, go: 'MAIN_ENTER' },
];

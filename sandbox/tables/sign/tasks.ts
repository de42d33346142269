import type { DailyPlan } from '../tasks/plans';

export const daily: DailyPlan[] = [{ text: '完成今日签到', counts: 'SIGN', go: 'SIGN' }];

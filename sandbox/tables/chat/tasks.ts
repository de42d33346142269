import type { DailyPlan } from '../tasks/plans';

export const weekly: DailyPlan[] = [{ text: '在世界频道发言1次', counts: 'CHAT', go: 'CHAT' }];

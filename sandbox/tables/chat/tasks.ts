import type { TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [{ level: 15, text: '在世界频道发言1次', counts: 'CHAT', go: 'CHAT' }];

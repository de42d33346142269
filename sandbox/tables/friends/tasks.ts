import type { DailyPlan, TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [{ level: 12, text: '结交1位好友', counts: 'FRIENDS', go: 'SOCIALITY' }];

export const daily: DailyPlan[] = [{ text: '赠送好友1次情谊', counts: 'FRIEND_POINT', go: 'SOCIALITY' }];

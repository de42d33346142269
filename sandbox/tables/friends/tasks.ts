import type { DailyPlan } from '../tasks/plans';

export const daily: DailyPlan[] = [{ text: '赠送好友1次情谊', counts: 'FRIEND_POINT', go: 'SOCIALITY' }];

export const weekly: DailyPlan[] = [{ text: '拥有3位好友', counts: 'FRIENDS', complete: 3, go: 'SOCIALITY' }];

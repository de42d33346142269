import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [opening(levelOf('GROUP_ARENA'), '群英会')];

export const daily: DailyPlan[] = [{ text: '在群英会挑战2次', counts: 'GROUP_ARENA', complete: 2, go: 'GROUP_ARENA' }];

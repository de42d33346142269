import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** The world boss comes for half an hour a day, so no task may ask for it. */
export const trunk: TrunkPlan[] = [opening(levelOf('FAMOUS_BOSS'), '天魔入侵')];

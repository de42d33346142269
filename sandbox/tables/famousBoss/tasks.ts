import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** It comes for an hour a day: no task may ask for it. */
export const trunk: TrunkPlan[] = [opening(levelOf('FAMOUS_BOSS'), '天魔入侵')];

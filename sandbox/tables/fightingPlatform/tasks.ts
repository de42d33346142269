import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** Its guesses and fights run only for a part of each week: no task may ask for one. */
export const trunk: TrunkPlan[] = [opening(levelOf('FIGHTING_PLATFORM'), '剑荡八荒')];

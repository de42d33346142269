import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** Guesses and fights of the platform run only for a part of each week, so no task may ask for one. */
export const trunk: TrunkPlan[] = [opening(levelOf('FIGHTING_PLATFORM'), '剑荡八荒')];

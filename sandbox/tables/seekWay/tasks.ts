import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** Its challenges run only for a part of each season: no task may ask for one. */
export const trunk: TrunkPlan[] = [opening(levelOf('SEEK_WAY'), '问道')];

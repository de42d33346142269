import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

/** Challenges run only for a part of each season, so no task may ask for one. */
export const trunk: TrunkPlan[] = [opening(levelOf('SEEK_WAY'), '问道')];

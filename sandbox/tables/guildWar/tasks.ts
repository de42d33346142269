import { levelOf } from '../../functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [opening(levelOf('CORPS_MATCH'), '帮派挑战赛')];

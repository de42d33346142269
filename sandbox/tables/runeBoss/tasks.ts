import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [opening(levelOf('RUNE_BOSS'), '符阵首领')];

export const weekly: DailyPlan[] = [
  { text: '挑战3次符阵首领', counts: 'RUNE_BOSS_ATTACK', complete: 3, go: 'RUNE_BOSS' },
];

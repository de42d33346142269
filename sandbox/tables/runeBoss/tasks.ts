import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('RUNE_BOSS');

export const trunk: TrunkPlan[] = [
  opening(level, '符阵首领'),
  {
    level,
    text: '挑战1次符阵首领',
    counts: 'RUNE_BOSS_ATTACK',
    go: 'RUNE_BOSS',
    guide: { template: 'RuneBossChallengeGuide' },
  },
  {
    level,
    text: '领取1次符阵伤害奖励',
    counts: 'RUNE_BOSS_REWARD',
    go: 'RUNE_BOSS',
    guide: { template: 'RuneBossDrawRewardGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '挑战3次符阵首领', counts: 'RUNE_BOSS_ATTACK', complete: 3, go: 'RUNE_BOSS' },
];

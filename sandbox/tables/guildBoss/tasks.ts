import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  {
    level: levelOf('CORPS'),
    order: 2,
    text: '挑战1次帮派首领',
    counts: 'CORPS_BOSS_ATTACK',
    go: 'CORPS_BOSS',
    guide: { template: 'CorpsBossGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '挑战5次帮派首领', counts: 'CORPS_BOSS_ATTACK', complete: 5, go: 'CORPS_BOSS' },
];

import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';

export const trunk: TrunkPlan[] = [
  {
    level: levelOf('CORPS'),
    order: 1,
    text: '挑战1次帮派试炼',
    counts: 'CORPS_TRIAL_ATTACK',
    go: 'CORPS_TRIAL',
    guide: { template: 'CorpsTrialGuide' },
  },
];

export const daily: DailyPlan[] = [{ text: '挑战1次帮派试炼', counts: 'CORPS_TRIAL_ATTACK', go: 'CORPS_TRIAL' }];

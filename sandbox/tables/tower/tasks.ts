import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

export const trunk: TrunkPlan[] = [
  opening(levelOf('TOWER'), '试炼塔'),
  {
    level: levelOf('TOWER'),
    text: '挑战1次试炼塔',
    counts: 'TOWER_ATTACK',
    go: 'TOWER',
    guide: { template: 'TrialTowerBattleGuide', templateComplete: 'TrialTowerBattleBackGuide' },
  },
];

export const weekly: DailyPlan[] = [{ text: '挑战10次试炼塔', counts: 'TOWER_ATTACK', complete: 10, go: 'TOWER' }];

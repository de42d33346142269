import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('TEAM_DUNGEON');

export const trunk: TrunkPlan[] = [
  opening(level, '连环坞'),
  {
    level,
    text: '挑战1次连环坞',
    counts: 'TEAM_TOWER',
    go: 'TEAM_DUNGEON',
    guide: { template: 'TeamTowerGuide' },
  },
];

export const weekly: DailyPlan[] = [{ text: '挑战5次连环坞', counts: 'TEAM_TOWER', complete: 5, go: 'TEAM_DUNGEON' }];

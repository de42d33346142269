import { levelOf } from '#sandbox/functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { DreamItem } from './dreams';

export const trunk: TrunkPlan[] = [
  opening(levelOf('GAMEPLAY_LIST'), '历练', `2_${DreamItem.TICKET}_1`),
  {
    level: 40,
    text: '挑战1次浮光掠影',
    counts: 'DARK_SINGLE_ENTER',
    go: 'DARK_SINGLE',
    guide: { template: 'DarkSingleAttackGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '挑战5次浮光掠影', counts: 'DARK_SINGLE_ENTER', complete: 5, go: 'DARK_SINGLE' },
];

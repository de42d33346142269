import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('ESCORT');

export const trunk: TrunkPlan[] = [
  opening(level, '走镖'),
  { level, text: '护送1次镖车', counts: 'ESCORT', go: 'ESCORT', guide: { template: 'EscortGuide' } },
];

export const daily: DailyPlan[] = [{ text: '护送1次镖车', counts: 'ESCORT', go: 'ESCORT' }];

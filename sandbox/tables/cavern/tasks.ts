import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { boxes } from '../treasureBox/boxes';

const level = levelOf('CAVERN');

export const trunk: TrunkPlan[] = [
  opening(level, '洞窟寻宝'),
  {
    level,
    order: 1,
    text: '在洞窟中探索3处',
    counts: 'CAVERN_EXPLORE',
    complete: 3,
    go: 'CAVERN',
    rewards: boxes(2, 2),
    guide: { template: 'CavernPlayCellGuide' },
  },
];

export const daily: DailyPlan[] = [
  { text: '在洞窟中探索10处', counts: 'CAVERN_EXPLORE', complete: 10, go: 'CAVERN', rewards: boxes(1, 2) },
];

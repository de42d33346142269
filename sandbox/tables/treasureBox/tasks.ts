import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { boxes } from './boxes';

const OPEN_LEVEL = levelOf('TREASURE_BOX');

export const trunk: TrunkPlan[] = [
  opening(OPEN_LEVEL, '宝匣', `${boxes(1, 5)},${boxes(2, 2)}`),
  {
    level: OPEN_LEVEL,
    order: 1,
    text: '在宝匣中开启5个匣子',
    counts: 'TREASURE_BOX',
    complete: 5,
    go: 'TREASURE_BOX',
    rewards: boxes(3, 1),
    guide: { template: 'TreasureBoxGuide', templateComplete: 'TreasureBoxBackGuide' },
  },
];

export const daily: DailyPlan[] = [
  { text: '领取每日宝匣', counts: 'LOGIN', go: 'TREASURE_BOX', rewards: boxes(1, 3) },
  { text: '在宝匣中开启3个匣子', counts: 'TREASURE_BOX', complete: 3, go: 'TREASURE_BOX', rewards: boxes(2, 1) },
];

export const weekly: DailyPlan[] = [
  { text: '在宝匣中开启30个匣子', counts: 'TREASURE_BOX', complete: 30, go: 'TREASURE_BOX', rewards: boxes(4, 1) },
];

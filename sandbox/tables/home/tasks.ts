import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';
import { HALL } from './buildings';

const OPEN_LEVEL = levelOf('INSTALLATION');

export const trunk: TrunkPlan[] = [
  opening(OPEN_LEVEL, '门派', '0_0_100000,2_1701_3'),
  {
    level: OPEN_LEVEL,
    order: 1,
    text: '建造议事厅',
    counts: 'HOUSE_1',
    go: 'INSTALLATION',
    rewards: '2_1701_5,0_0_50000',
    guide: { template: 'InstallationBuildUnlockGuide', param: `${HALL}` },
  },
];

export const daily: DailyPlan[] = [
  { text: '收取3次门派产出', counts: 'HOUSE_HARVEST', complete: 3, go: 'INSTALLATION' },
  { text: '收获4块灵田', counts: 'HARVEST', complete: 4, go: 'INSTALLATION' },
];

export const weekly: DailyPlan[] = [{ text: '收取10炉丹药', counts: 'SMELT', complete: 10, go: 'INSTALLATION' }];

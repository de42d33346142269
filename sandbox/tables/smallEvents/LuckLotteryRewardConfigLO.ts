import { rows } from '#tables/core/TableWriter';
import { LuckLotteryRewardConfigLO } from '#tables/smallEvents/LuckLotteryRewardConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { SUPER_WHEEL } from './activities';

const SMALL = [
  '0_1_50',
  '2_1102_20',
  '2_1401_1',
  '0_0_10000',
  '2_1003_1',
  '2_1103_5',
  '2_1301_1',
  '2_1105_3',
  '2_1002_5',
];

export default rows(
  LuckLotteryRewardConfigLO,
  rowsOf(SUPER_WHEEL, [...SMALL.map((rewards) => ({ rewards, big: false })), { rewards: art(33), big: true }]),
);

import { rows } from '#tables/core/TableWriter';
import { ZeroBuyRewardConfigLO } from '#tables/smallEvents/ZeroBuyRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { ZERO_BUY } from './activities';

const DAYS = [
  '0_1_60,2_1401_3',
  '0_1_30,2_1102_50',
  '0_1_30,2_1003_1',
  '0_1_30,2_1103_20',
  '0_1_30,2_1301_3',
  '0_1_30,2_1401_5',
  `${art(20)},0_1_90,2_1302_1,2_1401_10`,
];

export default rows(
  ZeroBuyRewardConfigLO,
  DAYS.map((rewards, index) => ({ id: ZERO_BUY * 100 + index + 1, configId: ZERO_BUY, days: index + 1, rewards })),
);

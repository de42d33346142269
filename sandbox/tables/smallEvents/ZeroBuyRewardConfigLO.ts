import { rows } from '#tables/core/TableWriter';
import { ZeroBuyRewardConfigLO } from '#tables/smallEvents/ZeroBuyRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { ZERO_BUY, ZERO_BUY_OFFER } from './activities';

const DAYS = [
  '0_1_600,2_1401_30',
  '0_1_300,2_1102_500',
  '0_1_300,2_1003_10',
  '0_1_300,2_1103_200',
  '0_1_300,2_1301_30',
  '0_1_300,2_1401_50',
  `${art(20)},0_1_900,2_1302_10,2_1401_100`,
];

export default rows(
  ZeroBuyRewardConfigLO,
  DAYS.map((rewards, index) => ({
    id: ZERO_BUY * 100 + index + 1,
    configId: ZERO_BUY_OFFER,
    days: index + 1,
    rewards,
  })),
);

import { ChargeSignRewardConfigLO } from '#tables/chargeActivities/ChargeSignRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { art } from '../martialArts/martialArts';
import { IMMORTAL_SIGN } from './activities';

const DAYS = [
  ['2_1501_1', '2_1501_5,0_1_100'],
  ['0_1_30', '2_1401_3,0_1_100'],
  ['2_1002_3', '2_1003_2,0_1_100'],
  ['2_1301_1', '2_1304_3,0_1_100'],
  ['2_1501_2', '2_1501_10,0_1_100'],
  ['2_1305_1', '2_1302_1,0_1_100'],
  ['2_1401_2', `${art(19)},0_1_300`],
];

export default rows(
  ChargeSignRewardConfigLO,
  DAYS.map(([freeRewards, chargeRewards], index) => ({
    id: IMMORTAL_SIGN * 100 + index + 1,
    baseId: IMMORTAL_SIGN,
    day: index + 1,
    freeRewards,
    chargeRewards,
  })),
);

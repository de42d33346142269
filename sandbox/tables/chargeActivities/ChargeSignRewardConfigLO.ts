import { ChargeSignRewardConfigLO } from '#tables/chargeActivities/ChargeSignRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { art } from '../martialArts/martialArts';
import { IMMORTAL_SIGN } from './activities';

const DAYS = [
  ['2_1501_1', '2_1501_50,0_1_1000'],
  ['0_1_30', '2_1401_30,0_1_1000'],
  ['2_1002_3', '2_1003_20,0_1_1000'],
  ['2_1301_1', '2_1304_30,0_1_1000'],
  ['2_1501_2', '2_1501_100,0_1_1000'],
  ['2_1305_1', '2_1302_10,0_1_1000'],
  ['2_1401_2', `${art(19)},0_1_3000`],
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

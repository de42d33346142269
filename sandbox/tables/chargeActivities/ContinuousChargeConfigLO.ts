import { ContinuousChargeConfigLO } from '#tables/chargeActivities/ContinuousChargeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { art } from '../martialArts/martialArts';
import { CONTINUOUS_BASE, CONTINUOUS_CHARGE, DAY_AMOUNTS } from './activities';

/** For each day, the rewards of the three amounts. */
const DAYS = [
  ['0_1_60', '2_1401_2,2_1102_50', '2_1103_20,0_1_300'],
  ['2_1401_1', '2_1304_2,2_1101_20', '2_1003_2,2_1401_5'],
  ['2_1304_1', '2_1302_1', '2_1105_5,0_1_300'],
  ['0_1_60', '2_1401_3,2_1104_30', '2_1103_30,2_1305_2'],
  ['2_1401_2', '2_1501_5,2_1801_10', '2_1003_3,2_1401_8'],
  ['2_1003_1', '2_1402_2,0_1_200', '2_1105_8,0_1_500'],
  ['2_1302_1', `${art(18)},0_1_300`, `${art(24)},2_1302_2`],
];

export default rows(
  ContinuousChargeConfigLO,
  DAYS.flatMap((ofAmounts, index) =>
    DAY_AMOUNTS.map((needMoney, place) => ({
      id: CONTINUOUS_CHARGE * 100 + index * DAY_AMOUNTS.length + place + 1,
      baseId: CONTINUOUS_BASE,
      day: index + 1,
      needMoney,
      rewards: ofAmounts[place],
    })),
  ),
);

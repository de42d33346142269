import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { FESTIVAL_CHARGE, SEASON_CHARGE, WEEK_CHARGE } from './activities';

const tier = (yuan: number, rewards: string) => ({ needMoney: yuan * 100, rewards });

export default rows(AccumulateChargeConfigLO, [
  ...rowsOf(WEEK_CHARGE, [
    tier(0, '0_1_20'),
    tier(6, '2_1401_2,0_1_60,2_1001_10'),
    tier(30, '2_1401_5,2_1102_100,2_1304_2'),
    tier(98, '2_1302_1,2_1103_30,2_1003_2'),
    tier(198, `${art(19)},2_1401_10,2_1105_5`),
  ]),
  ...rowsOf(SEASON_CHARGE, [
    tier(128, '2_1401_10,2_1103_40'),
    tier(328, `${art(18)},2_1302_2,2_1105_10`),
    tier(648, `${art(22)},2_1401_30,2_1003_10`),
    tier(2000, `${art(25)},2_1602_1,2_1302_5`),
  ]),
  ...rowsOf(FESTIVAL_CHARGE, [
    tier(0, '2_1301_1'),
    tier(12, '2_1501_5,0_1_120'),
    tier(30, '2_1402_3,2_1401_3,2_1002_10'),
    tier(68, '2_1302_1,2_1801_20,2_1101_50'),
    tier(168, '2_1105_10,2_1401_10,2_1003_3'),
    tier(328, `${art(24)},2_1302_2,0_1_680`),
  ]),
]);

import { ChargeLotteryRewardConfigLO } from '#tables/chargeActivities/ChargeLotteryRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { FAN_LOTTERY } from './activities';

const tier = (yuan: number, rewards: string) => ({ needMoney: yuan * 100, rewards });

export default rows(
  ChargeLotteryRewardConfigLO,
  rowsOf(FAN_LOTTERY, [
    tier(6, '2_1401_1,0_1_60'),
    tier(30, '2_1102_80,2_1304_2'),
    tier(68, '2_1401_3,2_1103_20'),
    tier(128, '2_1302_1,0_1_300'),
    tier(328, '2_1105_10,2_1003_3'),
    tier(648, '2_1302_3,2_1401_15'),
    tier(1000, '2_1602_1,0_1_1880'),
  ]),
);

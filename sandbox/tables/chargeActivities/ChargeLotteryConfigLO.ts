import { ChargeLotteryConfigLO } from '#tables/chargeActivities/ChargeLotteryConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { FAN_LOTTERY } from './activities';

export default rows(
  ChargeLotteryConfigLO,
  rowsOf(FAN_LOTTERY, [
    { grand: true, rewards: art(24) },
    { grand: false, rewards: '0_1_1000' },
    { grand: false, rewards: '2_1302_2' },
    { grand: false, rewards: '2_1401_10' },
    { grand: false, rewards: '2_1105_8' },
    { grand: false, rewards: '2_1003_3' },
    { grand: false, rewards: '2_1501_10' },
  ]),
);

import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { DICE_CHARGE, dice } from './activities';

const tier = (yuan: number, rewards: string) => ({ needMoney: yuan * 100, rewards });

export default rows(
  AccumulateChargeConfigLO,
  rowsOf(DICE_CHARGE, [
    tier(0, dice(1)),
    tier(6, `${dice(6)},0_1_60`),
    tier(30, `${dice(15)},2_1401_3,2_1002_10`),
    tier(98, `${dice(40)},2_1302_1,2_1101_50`),
    tier(198, `${dice(80)},${art(19)},2_1003_3`),
    tier(328, `${dice(120)},${art(24)},0_1_680`),
  ]),
);

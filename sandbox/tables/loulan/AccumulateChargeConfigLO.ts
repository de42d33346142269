import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { bells, LOULAN_CHARGE } from './activities';

const tier = (yuan: number, rewards: string) => ({ needMoney: yuan * 100, rewards });

export default rows(
  AccumulateChargeConfigLO,
  rowsOf(LOULAN_CHARGE, [
    tier(0, bells(1)),
    tier(6, `${bells(3)},0_1_60`),
    tier(30, `${bells(10)},2_1401_2`),
    tier(98, `${bells(30)},2_1302_1`),
    tier(198, `${bells(50)},2_1105_5,2_1003_2`),
    tier(328, `${bells(80)},${art(18)},2_1302_2`),
    tier(648, `${bells(160)},${art(25)},2_1302_5`),
  ]),
);

import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { PLATE_CHARGE, stardust, tokens } from './activities';

const tier = (yuan: number, rewards: string) => ({ needMoney: yuan * 100, rewards });

export default rows(
  AccumulateChargeConfigLO,
  rowsOf(PLATE_CHARGE, [
    tier(0, tokens(1)),
    tier(6, `${tokens(2)},0_1_60`),
    tier(30, `${tokens(10)},2_1401_2`),
    tier(98, `${tokens(25)},${stardust(60)}`),
    tier(198, `${tokens(45)},2_1105_5,2_1003_2`),
    tier(328, `${tokens(70)},${art(13)},2_1302_2`),
    tier(648, `${tokens(150)},${art(24)},2_1302_5`),
  ]),
);

import { ContinuousChargeBaseConfigLO } from '#tables/chargeActivities/ContinuousChargeBaseConfigLO';
import { rows } from '#tables/core/TableWriter';
import { art } from '../martialArts/martialArts';
import { CONTINUOUS_BASE, CONTINUOUS_CHARGE, DAY_AMOUNTS } from './activities';

export default rows(ContinuousChargeBaseConfigLO, [
  {
    id: CONTINUOUS_BASE,
    activityId: CONTINUOUS_CHARGE,
    moneys: DAY_AMOUNTS,
    previewRewards: `${art(24)},${art(18)},2_1302_1,2_1105_5,2_1003_2`,
  },
]);

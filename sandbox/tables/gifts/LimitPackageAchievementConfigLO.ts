import { rows } from '#tables/core/TableWriter';
import { LimitPackageAchievementConfigLO } from '#tables/gifts/LimitPackageAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { PEARL_PACKAGES } from './activities';

const STEPS = [
  [600, '0_1_60,2_1001_5'],
  [3000, '2_1401_3,2_1102_50'],
  [9800, '2_1401_8,2_1105_5,2_1003_1'],
  [20000, `${art(20)},2_1302_1`],
  [50000, '2_1401_30,2_1003_5,2_1103_50'],
  [100000, `${art(33)},2_1302_3`],
] as const;

export default rows(
  LimitPackageAchievementConfigLO,
  rowsOf(
    PEARL_PACKAGES,
    STEPS.map(([chargeNum, rewards]) => ({ chargeNum, rewards, achDesc: `累计购得${chargeNum}颗明珠` })),
  ),
);

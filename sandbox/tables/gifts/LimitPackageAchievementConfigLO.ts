import { rows } from '#tables/core/TableWriter';
import { LimitPackageAchievementConfigLO } from '#tables/gifts/LimitPackageAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { PEARL_PACKAGES } from './activities';

const STEPS = [
  [60, '0_1_60,2_1001_5'],
  [300, '2_1401_3,2_1102_50'],
  [980, '2_1401_8,2_1105_5,2_1003_1'],
  [2000, `${art(20)},2_1302_1`],
  [5000, '2_1401_30,2_1003_5,2_1103_50'],
  [10000, `${art(33)},2_1302_3`],
] as const;

export default rows(
  LimitPackageAchievementConfigLO,
  rowsOf(
    PEARL_PACKAGES,
    STEPS.map(([chargeNum, rewards]) => ({ chargeNum, rewards, achDesc: `累计购得${chargeNum}颗明珠` })),
  ),
);

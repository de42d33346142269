import { rows } from '#tables/core/TableWriter';
import { LimitPackageConfigLO } from '#tables/gifts/LimitPackageConfigLO';
import { rowsOf } from '../activity/activityRows';
import { FIRST_PACKAGE_GOODS, GOLD_OF_YUAN, RECHARGES } from '../shop/prices';
import { JADE, JADE_PACKAGES, PEARL, PEARL_PACKAGES } from './activities';

const packagesOf = (item: number, forOneYuan: number) =>
  RECHARGES.map((yuan, index) => ({
    name: `￥${yuan}`,
    rewards: `2_${item}_${yuan * forOneYuan}`,
    chargeId: FIRST_PACKAGE_GOODS + index,
  }));

export default rows(LimitPackageConfigLO, [
  ...rowsOf(PEARL_PACKAGES, packagesOf(PEARL, GOLD_OF_YUAN)),
  ...rowsOf(JADE_PACKAGES, packagesOf(JADE, 10)),
]);

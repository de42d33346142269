import { rows } from '#tables/core/TableWriter';
import { LimitPackageConfigLO } from '#tables/gifts/LimitPackageConfigLO';
import { goodsOfPrice, RECHARGES } from '../shop/prices';
import { JADE, JADE_PACKAGES, PEARL, PEARL_PACKAGES, rowsOf } from './activities';

const packagesOf = (item: number, forOneYuan: number) =>
  RECHARGES.map((yuan) => ({
    name: `${yuan}元`,
    rewards: `2_${item}_${yuan * forOneYuan}`,
    chargeId: goodsOfPrice(yuan),
  }));

export default rows(LimitPackageConfigLO, [
  ...rowsOf(PEARL_PACKAGES, packagesOf(PEARL, 10)),
  ...rowsOf(JADE_PACKAGES, packagesOf(JADE, 1)),
]);

import { rows } from '#tables/core/TableWriter';
import { LimitPackageActivityConfigLO } from '#tables/gifts/LimitPackageActivityConfigLO';
import { PEARL, PEARL_PACKAGES } from './activities';

export default rows(LimitPackageActivityConfigLO, [
  { id: PEARL_PACKAGES, chargeAmount: 100_000, costs: `2_${PEARL}_1` },
]);

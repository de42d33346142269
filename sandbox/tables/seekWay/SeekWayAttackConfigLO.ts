import { rows } from '#tables/core/TableWriter';
import { SeekWayAttackConfigLO } from '#tables/seekWay/SeekWayAttackConfigLO';

export default rows(
  SeekWayAttackConfigLO,
  [50, 50, 80, 100].map((price, index) => ({ id: index + 1, costItems: `0_1_${price}` })),
);

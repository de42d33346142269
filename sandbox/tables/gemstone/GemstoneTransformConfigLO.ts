import { rows } from '#tables/core/TableWriter';
import { GemstoneTransformConfigLO } from '#tables/gemstone/GemstoneTransformConfigLO';
import { gemItem } from './gemstones';

export default rows(
  GemstoneTransformConfigLO,
  [3, 4, 5, 6, 7, 8].map((id) => ({ id, costItems: `${gemItem('WATER', id - 2)},0_0_${2000 * id}` })),
);

import { rows } from '#tables/core/TableWriter';
import { SeekWayRefreshConfigLO } from '#tables/seekWay/SeekWayRefreshConfigLO';

export default rows(
  SeekWayRefreshConfigLO,
  [10, 10, 20, 30].map((price, index) => ({ id: index + 1, costItems: `0_1_${price}` })),
);

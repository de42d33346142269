import { rows } from '#tables/core/TableWriter';
import { SilverCartSettingLO } from '#tables/escort/SilverCartSettingLO';
import { CARTS } from './carts';

export default rows(
  SilverCartSettingLO,
  CARTS.map(({ quality, name, waypoints, price }) => ({
    id: quality,
    group: 1,
    quality,
    name,
    waypoints,
    // The best cart can't be made better.
    ...(price && { levelupCost: price }),
  })),
);

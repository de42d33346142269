import { rows } from '#tables/core/TableWriter';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';

export default rows(AdvertisementConfigLO, [
  { id: 'LOTTERY_ARTS', dailyTimes: 3 },
  { id: 'LOTTERY_THEME', dailyTimes: 1 },
  { id: 'LOTTERY_WISH', dailyTimes: 1 },
  { id: 'LOTTERY_CAMP', dailyTimes: 1 },
  { id: 'LOTTERY_MOVE', dailyTimes: 2 },
  { id: 'LOTTERY_COMPANION', dailyTimes: 2 },
]);

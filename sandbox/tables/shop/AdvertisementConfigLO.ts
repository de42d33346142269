import { rows } from '#tables/core/TableWriter';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';

export default rows(AdvertisementConfigLO, [
  // One for each gift that asks for a video, also on the day on which all of them are on offer.
  { id: 'COMMON_GIFT', dailyTimes: 15 },
  { id: 'LUCKY_WHEEL', dailyTimes: 3 },
  { id: 'PET', dailyTimes: 3 },
  { id: 'CAVERN', dailyTimes: 2 },
  { id: 'DARK_SINGLE', dailyTimes: 2 },
  { id: 'ONLINE_GIFT', dailyTimes: 5 },
  { id: 'STORE', dailyTimes: 3 },
  { id: 'CORPS_TASK_ADVERTISEMENT', dailyTimes: 2 },
]);

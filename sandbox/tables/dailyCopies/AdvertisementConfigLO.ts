import { rows } from '#tables/core/TableWriter';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';

export default rows(AdvertisementConfigLO, [{ id: 'DAILY_SINGLE', dailyTimes: 2 }]);

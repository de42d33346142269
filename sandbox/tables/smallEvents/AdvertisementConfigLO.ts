import { rows } from '#tables/core/TableWriter';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';

export default rows(AdvertisementConfigLO, [{ id: 'FORTUNE_CAT', dailyTimes: 6 }]);

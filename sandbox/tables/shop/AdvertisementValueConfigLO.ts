import { values } from '#tables/core/TableWriter';
import { AdvertisementValueConfigLO } from '#tables/shop/AdvertisementValueConfigLO';

export default values(AdvertisementValueConfigLO, { OPEN_ID: 'LEVEL_3', AD_CD: 30 });

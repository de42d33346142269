import { rows } from '#tables/core/TableWriter';
import { NestGiftListConfigLO } from '#tables/gifts/NestGiftListConfigLO';
import { DAILY_GIFTS, GROWTH_GIFTS, NEW_SERVER_GIFTS } from './activities';

export default rows(NestGiftListConfigLO, [
  { id: 1, uiid: 'PERIOD_GIFT_DAILY', activityIds: [...DAILY_GIFTS] },
  { id: 2, uiid: 'LIMIT_GIFT', activityIds: [...NEW_SERVER_GIFTS] },
  { id: 3, uiid: 'GROWTH_GIFT', activityIds: [...GROWTH_GIFTS] },
]);

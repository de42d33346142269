import { rows } from '#tables/core/TableWriter';
import { LouLanUILimitConfigLO } from '#tables/loulan/LouLanUILimitConfigLO';

export default rows(LouLanUILimitConfigLO, [
  {
    id: 'LOULAN_LIMIT_EXCHANGE_2',
    bannerImg: 'ui_banner_dunes_purple',
    roleImg: 'ui_emblem_yin-yang',
    itemBgImg: 'ui_emblem_moon',
  },
]);

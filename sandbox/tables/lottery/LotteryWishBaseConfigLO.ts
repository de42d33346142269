import { rows } from '#tables/core/TableWriter';
import { LotteryWishBaseConfigLO } from '#tables/lottery/LotteryWishBaseConfigLO';
import { artRewards, COMPANION_WISHES, GREAT_ARTS, WISH_THEME } from './pools';

export default rows(LotteryWishBaseConfigLO, [
  { id: WISH_THEME, times: 20, wishTimes: 60, wishRews: artRewards(GREAT_ARTS.slice(0, 4)) },
  { id: COMPANION_WISHES, times: 10, wishTimes: 30 },
]);

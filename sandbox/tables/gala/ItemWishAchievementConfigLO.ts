import { rows } from '#tables/core/TableWriter';
import { ItemWishAchievementConfigLO } from '#tables/gala/ItemWishAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { GALA_WINE, tallies, wine } from './activities';

export default rows(
  ItemWishAchievementConfigLO,
  rowsOf(GALA_WINE, [
    { num: 500, serverAchName: '全服添酒500坛·开坛迎客', rewards: `${wine(2)},0_1_30` },
    { num: 1500, serverAchName: '全服添酒1500坛·曲水流觞', rewards: `${wine(3)},2_1102_20` },
    { num: 3000, serverAchName: '全服添酒3000坛·灯火满城', rewards: `${tallies(10)},2_1401_2` },
    { num: 6000, serverAchName: '全服添酒6000坛·万家同醉', rewards: `${tallies(15)},2_1003_1` },
    { num: 10000, serverAchName: '全服添酒10000坛·酒香千里', rewards: `${tallies(20)},2_1105_3` },
    { num: 20000, serverAchName: '全服添酒20000坛·花月同天', rewards: '2_1302_3,0_1_300' },
  ]),
);

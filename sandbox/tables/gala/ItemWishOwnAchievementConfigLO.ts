import { rows } from '#tables/core/TableWriter';
import { ItemWishOwnAchievementConfigLO } from '#tables/gala/ItemWishOwnAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { GALA_WINE, tallies } from './activities';

export default rows(
  ItemWishOwnAchievementConfigLO,
  rowsOf(GALA_WINE, [
    { num: 3, rewards: tallies(3) },
    { num: 8, rewards: '2_1102_20' },
    { num: 15, rewards: '2_1401_2' },
    { num: 22, rewards: tallies(10) },
    { num: 30, rewards: '2_1302_1' },
  ]),
);

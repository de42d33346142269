import { rows } from '#tables/core/TableWriter';
import { ItemWishRankConfigLO } from '#tables/gala/ItemWishRankConfigLO';
import { rowsOf } from '../activity/activityRows';
import { GALA_WINE } from './activities';

export default rows(
  ItemWishRankConfigLO,
  rowsOf(GALA_WINE, [
    { rank: 1, rewards: '202_4_1,2_1302_8,0_1_2000' },
    { rank: 2, rewards: '202_4_1,2_1302_6,0_1_1500' },
    { rank: 3, rewards: '202_4_1,2_1302_5,0_1_1000' },
    { rank: 4, rewards: '2_1302_3,0_1_600' },
    { rank: 11, rewards: '2_1302_2,0_1_300' },
    { rank: 51, rewards: '2_1401_5,0_1_100' },
  ]),
);

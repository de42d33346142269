import { rows } from '#tables/core/TableWriter';
import { OnlineGiftBaseConfigLO } from '#tables/gifts/OnlineGiftBaseConfigLO';
import { rowsOf } from '../activity/activityRows';
import { ONLINE_GIFT } from './activities';

export default rows(
  OnlineGiftBaseConfigLO,
  rowsOf(ONLINE_GIFT, [
    { onlineTime: 5, rewards: '0_1_20,2_1001_3,2_1102_10' },
    { onlineTime: 10, rewards: '0_1_30,2_1501_1,2_1104_5' },
    { onlineTime: 30, rewards: '0_1_50,2_1401_1,2_1301_1' },
  ]),
);

import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { LOULAN_GIFT } from './funds';

export default rows(
  CommonGiftConfigLO,
  rowsOf(LOULAN_GIFT, [{ name: '商队馈赠', rewards: '0_1_30', buyLimit: 1, dailyReset: true }]),
);

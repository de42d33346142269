import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { insights, THEME_BOOST } from './activities';

export default rows(
  LimitGiftConfigLO,
  rowsOf(THEME_BOOST, [
    { name: '晨钟暮鼓', rewards: `${insights(1)},0_0_5000`, dailyLimit: 1 },
    { name: '静室清修', rewards: `${insights(3)},2_1102_20`, costItems: '0_1_480', dailyLimit: 5 },
    { name: '名师点拨', rewards: `${insights(3)},0_1_600`, chargeId: goodsOfPrice(6), dailyLimit: 1 },
    { name: '醍醐灌顶', rewards: `${insights(12)},0_1_3000,2_1401_20`, chargeId: goodsOfPrice(30), dailyLimit: 3 },
    { name: '豁然贯通', rewards: `${insights(40)},0_1_9800,2_1302_10`, chargeId: goodsOfPrice(98), dailyLimit: -1 },
  ]),
);

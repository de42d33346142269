import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { PALACE_GIFTS } from './palace';

export default rows(
  CommonGiftConfigLO,
  rowsOf(PALACE_GIFTS, [
    { name: '一炷清香', rewards: '0_1_20', buyLimit: 1, dailyReset: true },
    { name: '殿前听经', rewards: '2_1305_1', advertisement: true, buyLimit: 1, dailyReset: true },
    { name: '功德箱', rewards: '2_1401_2,2_1002_5', costs: '0_1_300', buyLimit: 3, dailyReset: true },
    { name: '金刚护持', rewards: '0_1_6000,2_1103_100', chargeId: goodsOfPrice(30), buyLimit: 3, discountDesc: 5 },
    { name: '涅槃宝藏', rewards: '2_1302_10,0_1_25600', chargeId: goodsOfPrice(128), buyLimit: 2, discountDesc: 2.5 },
  ]),
);

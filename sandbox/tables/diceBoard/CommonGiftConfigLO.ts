import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { DICE_GIFTS, dice } from './activities';

export default rows(
  CommonGiftConfigLO,
  rowsOf(DICE_GIFTS, [
    { name: '客栈赠骰', rewards: `${dice(2)},0_1_10`, buyLimit: 1, dailyReset: true },
    { name: '说书赏钱', rewards: dice(2), advertisement: true, buyLimit: 2, dailyReset: true },
    { name: '掌柜私藏', rewards: `${dice(5)},2_1102_10`, costs: '0_1_240', buyLimit: 5, dailyReset: true },
    { name: '行脚盘缠', rewards: `${dice(8)},0_1_600`, chargeId: goodsOfPrice(6), buyLimit: 2, dailyReset: true },
    { name: '千里快马', rewards: `${dice(45)},0_1_3000,2_1401_30`, chargeId: goodsOfPrice(30), buyLimit: 3 },
    { name: '四海通票', rewards: `${dice(160)},0_1_9800,2_1302_20`, chargeId: goodsOfPrice(98), buyLimit: 5 },
  ]),
);

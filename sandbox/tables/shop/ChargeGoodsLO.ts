import { rows } from '#tables/core/TableWriter';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';

export default rows(
  ChargeGoodsLO,
  [6, 30, 68, 128, 328, 648].map((price, index) => ({
    id: index + 1,
    name: `${price * 10}元宝`,
    discount: price * 100,
    sdkid: `gold_${price}`,
    iosSdkid: `ios_gold_${price}`,
    type: 'GOLD',
    rewards: `0_1_${price * 10}`,
  })),
);

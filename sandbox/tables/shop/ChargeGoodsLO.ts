import { rows } from '#tables/core/TableWriter';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { FIRST_PACKAGE_GOODS, GOLD_OF_YUAN, goodsOfPrice, PRICES, RECHARGES } from './prices';

const goods = (id: number, name: string, yuan: number) => ({
  id,
  name,
  price: yuan * 100,
  discount: yuan * 100,
  sdkid: `goods_${id}`,
  iosSdkid: `ios_goods_${id}`,
});

export default rows(ChargeGoodsLO, [
  ...RECHARGES.map((yuan, index) => goods(index + 1, `${yuan * GOLD_OF_YUAN}元宝`, yuan)),
  ...RECHARGES.map((yuan, index) => goods(FIRST_PACKAGE_GOODS + index, `￥${yuan}`, yuan)),
  ...RECHARGES.map((yuan, index) => goods(index + 21, `${yuan}金券`, yuan)),
  ...PRICES.map((yuan) => goods(goodsOfPrice(yuan), `￥${yuan}`, yuan)),
]);

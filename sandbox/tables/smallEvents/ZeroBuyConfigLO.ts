import { rows } from '#tables/core/TableWriter';
import { ZeroBuyConfigLO } from '#tables/smallEvents/ZeroBuyConfigLO';
import { goodsOfPrice } from '../shop/prices';
import { ZERO_BUY } from './activities';

export default rows(ZeroBuyConfigLO, [{ id: ZERO_BUY, activityId: ZERO_BUY, chargeGoodsId: goodsOfPrice(30) }]);

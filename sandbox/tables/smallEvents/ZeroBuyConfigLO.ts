import { rows } from '#tables/core/TableWriter';
import { ZeroBuyConfigLO } from '#tables/smallEvents/ZeroBuyConfigLO';
import { goodsOfPrice } from '../shop/prices';
import { ZERO_BUY, ZERO_BUY_OFFER } from './activities';

export default rows(ZeroBuyConfigLO, [{ id: ZERO_BUY_OFFER, activityId: ZERO_BUY, chargeGoodsId: goodsOfPrice(30) }]);

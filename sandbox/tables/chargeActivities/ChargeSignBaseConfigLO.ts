import { ChargeSignBaseConfigLO } from '#tables/chargeActivities/ChargeSignBaseConfigLO';
import { rows } from '#tables/core/TableWriter';
import { goodsOfPrice } from '../shop/prices';
import { IMMORTAL_SIGN } from './activities';

export default rows(ChargeSignBaseConfigLO, [{ id: IMMORTAL_SIGN, chargeId: goodsOfPrice(30) }]);

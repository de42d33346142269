import { values } from '#tables/core/TableWriter';
import { FissionValueConfigLO } from '#tables/invitation/FissionValueConfigLO';
import { goodsOfPrice } from '../shop/prices';

export default values(FissionValueConfigLO, {
  ACC_INVITE_MIN_LEVEL: 20,
  FIRST_REWARD: '2_1302_1',
  INVITE_CHARGE_ID: goodsOfPrice(6),
  SUBSCRIPTION_REWARDS: '0_1_100,2_1303_2,2_1304_1',
});

import { values } from '#tables/core/TableWriter';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { goodsOfPrice } from '../shop/prices';
import { PLANT_MALL, PLANT_PRIVILEGE } from './crops';

export default values(PlantValueConfigLO, {
  PRIVILEGE_ID: PLANT_PRIVILEGE,
  PRIVILEGE_DAYS: 30,
  PRIVILEGE_CHARGE_ID: goodsOfPrice(12),
  PRIVILEGE_DESCS: ['每日多来两位客人', '收获的果实多出一份', '激活后立即获得以下奖励'],
  ACTIVE_PRIVILEGE_REWARDS: '0_1_3000,2_1702_50',
  MALL_ID: PLANT_MALL,
  VIEW_DESC: '选择种子进行种植，点击灵田可以选择种植位置',
  VIEW_SEED_DESC: '种下{name}，{time}分钟后成熟。一份{name}可收果实{amount}份。',
  PLANT_CONDITION_DESC: '$1级解锁',
});

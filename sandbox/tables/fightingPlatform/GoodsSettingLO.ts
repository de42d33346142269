import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { forever, monthly, shelf, weekly } from '../shop/goods';
import { PLATFORM_POINTS } from './season';

const costs = (points: number) => `3_${PLATFORM_POINTS}_${points}`;

export default rows(
  GoodsSettingLO,
  shelf('MALL_FightingPlatform', 7401, [
    { rewards: '2_1401_1', costs: costs(300), ...weekly(5) },
    { rewards: '2_1003_1', costs: costs(180), ...weekly(10) },
    { rewards: '2_1304_1', costs: costs(240), ...weekly(5) },
    { rewards: '2_1201_5', costs: costs(160), ...monthly(20) },
    { rewards: '0_1_500', costs: costs(1200), ...monthly(2) },
    { rewards: '2_1402_1', costs: costs(2400), ...forever(3) },
  ]),
);

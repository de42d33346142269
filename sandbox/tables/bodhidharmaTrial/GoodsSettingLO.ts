import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, forever, monthly, shelf, weekly } from '../shop/goods';
import { TRIAL_MALL, ZEN } from './trial';

const costs = (points: number) => `3_${ZEN}_${points}`;

export default rows(
  GoodsSettingLO,
  shelf(TRIAL_MALL, 7301, [
    { rewards: '2_1102_20', costs: costs(40), ...daily(3) },
    { rewards: '2_1401_1', costs: costs(200), ...weekly(5) },
    { rewards: '2_1304_1', costs: costs(150), ...weekly(5), discount: '8' },
    { rewards: '2_1003_1', costs: costs(120), ...weekly(10) },
    { rewards: '0_1_500', costs: costs(800), ...monthly(2) },
    { rewards: '2_1402_1', costs: costs(1500), ...forever(3) },
  ]),
);

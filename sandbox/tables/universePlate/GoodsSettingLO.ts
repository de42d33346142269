import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { art } from '../martialArts/martialArts';
import { daily, forever, fromLevel, shelf, weekly } from '../shop/goods';
import { PLATE_MALL, stardust, tokens } from './activities';

export default rows(
  GoodsSettingLO,
  shelf(PLATE_MALL, 6801, [
    { rewards: art(24), costs: stardust(1200), ...forever(2) },
    { rewards: art(19), costs: stardust(800), ...forever(3) },
    { rewards: '2_1302_1', costs: stardust(240), ...weekly(3) },
    { rewards: tokens(1), costs: stardust(40), ...daily(5) },
    { rewards: '2_1401_1', costs: stardust(60), ...weekly(10) },
    { rewards: '2_1003_1', costs: stardust(50), ...weekly(10) },
    { rewards: '2_1102_20', costs: stardust(20), ...daily(5) },
    { rewards: '0_0_50000', costs: stardust(15) },
    { rewards: '2_1602_1', costs: stardust(600), ...forever(1), ...fromLevel(140) },
  ]),
);

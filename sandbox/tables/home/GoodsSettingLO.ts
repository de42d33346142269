import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, shelf } from '../shop/goods';
import { CROPS, isFree, PLANT_MALL, seedItemOf } from './crops';

export default rows(
  GoodsSettingLO,
  shelf(PLANT_MALL, 62_102, [
    ...CROPS.flatMap(({ quality }, index) =>
      isFree(index + 1)
        ? []
        : {
            id: seedItemOf(index + 1),
            rewards: `2_${seedItemOf(index + 1)}_1`,
            costs: `0_0_${3000 * quality ** 2}`,
            ...daily(20),
          },
    ),
    { rewards: '2_1701_1', costs: '0_1_5', ...daily(10) },
  ]),
);

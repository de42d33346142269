import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { fromLevel, shelf, weekly } from '../shop/goods';
import { OPENING_LEVEL, SOLD_IN_PIECES, TICKET } from './weapons';

export default rows(
  GoodsSettingLO,
  shelf('MALL_ENTER', TICKET, [
    { rewards: `2_${TICKET}_1`, costs: '0_1_60' },
    ...SOLD_IN_PIECES.map(({ id, quality }) => ({
      rewards: `1004_${id}_5`,
      costs: `0_1_${60 * (quality - 1)}`,
      ...weekly(4),
    })),
  ]).map((goods, index) => ({ ...goods, ...fromLevel(OPENING_LEVEL), sort: 560 + index })),
);

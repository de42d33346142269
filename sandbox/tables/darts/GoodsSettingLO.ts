import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { fromLevel, shelf } from '../shop/goods';
import { OPENING_LEVEL, TICKET } from './weapons';

export default rows(
  GoodsSettingLO,
  shelf('MALL_ENTER', TICKET, [{ rewards: `2_${TICKET}_1`, costs: '0_1_60', sort: 560, ...fromLevel(OPENING_LEVEL) }]),
);

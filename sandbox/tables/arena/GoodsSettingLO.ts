import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, shelf } from '../shop/goods';
import { ARENA_TRY, ARENA_TRY_GOODS } from './arena';

export default rows(
  GoodsSettingLO,
  shelf('ARENA_TRY', ARENA_TRY_GOODS, [{ rewards: `4_${ARENA_TRY}_1`, costs: '0_1_50', ...daily(10) }]),
);

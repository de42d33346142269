import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, shelf } from '../shop/goods';
import { LEAGUE_CARD, LEAGUE_CARD_GOODS } from './league';

export default rows(
  GoodsSettingLO,
  shelf('LEAGUE_CARD', LEAGUE_CARD_GOODS, [{ rewards: `2_${LEAGUE_CARD}_1`, costs: '0_1_50', ...daily(10) }]),
);

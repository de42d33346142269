import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { values } from '#tables/core/TableWriter';
import { levelOf } from '../../functions/levels';
import { TRIAL_MALL } from './trial';

const openingLevel = `LEVEL_${levelOf('BODBIDHARMA_TRAIL')}`;

export default values(DharmaValueConfigLO, {
  CONDITION_ID: openingLevel,
  BACK_WAVE: 3,
  DAILY_FRESH_NUM: 3,
  FREE_REFRESH_TIMES: 1,
  COST_ITEMS: '0_1_50',
  ZHAOSHI_WEAR_CONDITIONID: openingLevel,
  MALL_ID: TRIAL_MALL,
});

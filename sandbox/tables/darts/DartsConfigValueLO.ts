import { values } from '#tables/core/TableWriter';
import { DartsConfigValueLO } from '#tables/darts/DartsConfigValueLO';
import { OPENING_LEVEL, TICKET } from './weapons';

export default values(DartsConfigValueLO, {
  CONDITION_ID: `LEVEL_${OPENING_LEVEL}`,
  GOODSID: TICKET,
  LOTTERY_COSTS: `2_${TICKET}_1`,
  LOTTERY_COST_TIMES: { 15: 5, 35: 10 },
});

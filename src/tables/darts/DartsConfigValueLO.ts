import { Cost, constants, dict, Int, Text } from '../core/table';

/** Constants of the hidden weapons. */
export const DartsConfigValueLO = constants('DartsConfigValueLO', {
  CONDITION_ID: Text,
  /** The goods that sells the draw item. */
  GOODSID: Int,
  LOTTERY_COSTS: Cost,
  /** How many times `LOTTERY_COSTS` a number of draws costs. */
  LOTTERY_COST_TIMES: dict(Int),
});

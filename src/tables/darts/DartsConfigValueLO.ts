import { Cost, constants, dict, Int, Text } from '../core/table';

/** Constants of the hidden weapons. */
export const DartsConfigValueLO = constants('DartsConfigValueLO', {
  CONDITION_ID: Text,
  /** The row of `GoodsSettingLO` that sells the draw item. */
  GOODSID: Int,
  LOTTERY_COSTS: Cost,
  /** By the number of draws: how many times `LOTTERY_COSTS` they cost. */
  LOTTERY_COST_TIMES: dict(Int),
});

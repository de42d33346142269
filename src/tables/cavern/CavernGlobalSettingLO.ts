import { Cost, constants, dict, Int, Reward } from '../core/table';

/** Constants of the cavern. Their names are spelled so in the table. */
export const CavernGlobalSettingLO = constants('CavernGlobalSettingLO', {
  /** The last column and the last row, in this order. */
  FamlHrlie_MAX_POINT: dict(Int),
  /** The cost of one cell, in the cavern's kind of stamina. */
  FamlHrlie_EXPLORE_COSTS: Cost,
  FamlHrlie_ADVERTISMENT_REWARD: Reward,
});

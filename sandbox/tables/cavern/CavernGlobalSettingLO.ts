import { CavernGlobalSettingLO } from '#tables/cavern/CavernGlobalSettingLO';
import { values } from '#tables/core/TableWriter';
import { EXPLORE_COST, MAP, TORCH } from './cavern';

export default values(CavernGlobalSettingLO, {
  FamlHrlie_MAX_POINT: { x: MAP.columns - 1, y: MAP.rows - 1 },
  FamlHrlie_EXPLORE_COSTS: EXPLORE_COST,
  FamlHrlie_ADVERTISMENT_REWARD: `4_${TORCH}_20`,
});

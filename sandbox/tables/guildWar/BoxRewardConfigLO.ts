import { rows } from '#tables/core/TableWriter';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';

export default rows(BoxRewardConfigLO, [
  { id: 8001, itemContent: 'BOX_WAR_WIN', rewards: '0_1_80,2_1401_1,2_1103_12,3_3_150' },
  { id: 8002, itemContent: 'BOX_WAR_LOSS', rewards: '0_1_20,2_1103_5,2_1102_10,3_3_60' },
]);

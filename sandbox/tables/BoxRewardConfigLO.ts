import { BoxRewardConfigLO } from '#tables/BoxRewardConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(BoxRewardConfigLO, [
  { id: 1, itemContent: 'BOX_WOOD', rewards: '2_1001_5,2_1101_3,2_1104_3,0_0_5000' },
  { id: 2, itemContent: 'BOX_CHOICE', reward: '2_1003_1' },
  { id: 3, itemContent: 'BOX_CHOICE', reward: '2_1103_5' },
  { id: 4, itemContent: 'BOX_CHOICE', reward: '2_1401_2' },
]);

import { rows } from '#tables/core/TableWriter';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';

/** A chest of chance has one row with all it may hold; one to choose from has a row for each choice. */
export default rows(BoxRewardConfigLO, [
  { id: 1, itemContent: 'BOX_WOOD', rewards: '2_1001_5,2_1101_3,2_1104_3,0_0_5000' },
  { id: 6, itemContent: 'BOX_POUCH', rewards: '2_1002_2,2_1201_3,2_1213_2,2_1501_1,2_1702_1,0_1_20' },
  { id: 2, itemContent: 'BOX_CHOICE', reward: '2_1003_1' },
  { id: 3, itemContent: 'BOX_CHOICE', reward: '2_1103_5' },
  { id: 4, itemContent: 'BOX_CHOICE', reward: '2_1401_2' },
  { id: 5, itemContent: 'BOX_CHOICE', reward: '2_1211_10' },
]);

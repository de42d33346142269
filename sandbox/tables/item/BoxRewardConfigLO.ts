import { rows } from '#tables/core/TableWriter';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { art, MARTIAL_ARTS } from '../martialArts/martialArts';

/** What else is opened: maps, letters, and what teaches a martial art. */
const CONTENTS = {
  1202: art(13),
  1402: '0_0_80000,2_1103_8,2_1401_1,0_1_60',
  1403: '2_13101_20',
  1601: art(1),
  1603: art(29),
  1604: art(8),
  1605: art(7),
};
const GREAT_ARTS = MARTIAL_ARTS.filter(({ isGreat }) => isGreat);

/** A chest of chance has one row with all it may hold; one to choose from has a row for each choice. */
export default rows(BoxRewardConfigLO, [
  { id: 1, itemContent: 'BOX_WOOD', rewards: '2_1001_5,2_1101_3,2_1104_3,0_0_5000' },
  { id: 6, itemContent: 'BOX_POUCH', rewards: '2_1002_2,2_1201_3,2_1213_2,2_1501_1,2_1702_1,0_1_20' },
  { id: 2, itemContent: 'BOX_CHOICE', reward: '2_1003_1' },
  { id: 3, itemContent: 'BOX_CHOICE', reward: '2_1103_5' },
  { id: 4, itemContent: 'BOX_CHOICE', reward: '2_1401_2' },
  { id: 5, itemContent: 'BOX_CHOICE', reward: '2_1211_10' },
  ...Object.entries(CONTENTS).map(([item, rewards]) => ({ id: Number(item), itemContent: `ITEM_${item}`, rewards })),
  ...GREAT_ARTS.map(({ id }) => ({ id: 100 + id, itemContent: 'ITEM_1602', reward: art(id) })),
]);

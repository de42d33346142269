import { rows } from '#tables/core/TableWriter';
import { RichManRewardPoolLO } from '#tables/diceBoard/RichManRewardPoolLO';
import { ingredients } from '../kitchen/kitchen';
import { art } from '../martialArts/martialArts';
import { dice } from './activities';

/** The rare ones come last. */
const THINGS = [
  '0_0_20000',
  '2_1102_10',
  '0_1_10',
  ingredients({ mushroom: 1 }),
  ingredients({ lotusLeaf: 1 }),
  '2_1001_3',
  ingredients({ spices: 1 }),
  ingredients({ fish: 1 }),
  '2_1103_3',
  ingredients({ chicken: 1 }),
  ingredients({ wine: 1 }),
  '2_1501_1',
  dice(1),
  '2_1401_1',
  '2_1302_1',
  '0_1_88',
  art(19),
];

export default rows(
  RichManRewardPoolLO,
  THINGS.map((reward, index) => ({ id: index + 1, reward })),
);

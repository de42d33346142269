import { rows } from '#tables/core/TableWriter';
import { RichManRewardPoolLO } from '#tables/diceBoard/RichManRewardPoolLO';
import { art } from '../martialArts/martialArts';
import { dice } from './activities';

/** The rare ones come last. */
const THINGS = [
  '0_0_20000',
  '2_1102_10',
  '0_1_10',
  '2_1104_10',
  '2_1001_3',
  '2_1101_3',
  '2_1103_3',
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

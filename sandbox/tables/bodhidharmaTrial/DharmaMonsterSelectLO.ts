import { DharmaMonsterSelectLO } from '#tables/bodhidharmaTrial/DharmaMonsterSelectLO';
import { rows } from '#tables/core/TableWriter';
import { WAVES } from './trial';

/** Which groups may come first and second; every fifth wave has one more. */
const ROUND = [
  [1, 2],
  [2, 3],
  [3, 4],
];

export default rows(
  DharmaMonsterSelectLO,
  Array.from({ length: WAVES }, (_, index) => index + 1).flatMap((wave) =>
    ROUND.slice(0, wave % 5 === 0 ? 3 : 2).map((ramdomList, place) => ({
      id: 10 * wave + place,
      keyId: wave,
      ramdomList,
    })),
  ),
);

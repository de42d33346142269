import { rows } from '#tables/core/TableWriter';
import { HangMonsterSelectLO } from '#tables/hang/HangMonsterSelectLO';
import { BLOCKS } from './mainLine';

/** Which of its chapter's waves may come first, second and so on; the leader comes with the last. */
const ROUND = [[1, 2], [2, 3], [3, 4], [1, 2, 3, 4], [5]];

export default rows(
  HangMonsterSelectLO,
  BLOCKS.flatMap(({ id, chapter }) =>
    ROUND.map((waves, index) => ({
      id: 10 * id + index + 1,
      hangId: id,
      point: index + 1,
      ramdomList: waves.map((wave) => 10 * chapter + wave),
    })),
  ),
);

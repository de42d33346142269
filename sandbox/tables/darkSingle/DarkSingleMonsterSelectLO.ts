import { rows } from '#tables/core/TableWriter';
import { DarkSingleMonsterSelectLO } from '#tables/darkSingle/DarkSingleMonsterSelectLO';

const wave = (group: number, point: number, ...ramdomList: number[]) => ({
  id: 10 * group + point,
  group,
  point,
  ramdomList,
});

export default rows(DarkSingleMonsterSelectLO, [
  wave(1, 1, 1),
  wave(1, 2, 2, 3),
  wave(2, 1, 1, 2),
  wave(2, 2, 4),
  wave(3, 1, 2, 3),
  wave(3, 2, 4),
  wave(4, 1, 1, 3),
  // An ambush.
  { ...wave(4, 2, 1), left: true, delaySeconds: 4 },
  wave(4, 3, 4),
]);

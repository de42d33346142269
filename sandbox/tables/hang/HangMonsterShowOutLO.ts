import { rows } from '#tables/core/TableWriter';
import { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';

export default rows(HangMonsterShowOutLO, [
  { id: 1, group: [1], stepList: [[2, 3]], genList: [0] },
  {
    id: 2,
    group: [2, 3],
    stepList: [
      [1, 2],
      [1, 1],
    ],
    genList: [0, 300],
  },
  {
    id: 3,
    group: [4, 1],
    stepList: [
      [1, 1],
      [1, 2],
    ],
    genList: [0, 200],
  },
]);

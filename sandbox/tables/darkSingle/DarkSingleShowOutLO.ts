import { rows } from '#tables/core/TableWriter';
import { DarkSingleShowOutLO } from '#tables/darkSingle/DarkSingleShowOutLO';

export default rows(DarkSingleShowOutLO, [
  { id: 1, group: [2], stepList: [[3, 3]] },
  {
    id: 2,
    group: [1, 2],
    stepList: [
      [2, 2],
      [1, 2],
    ],
    genList: [0, 400],
  },
  {
    id: 3,
    group: [3, 1],
    stepList: [
      [1, 2],
      [2, 2],
    ],
    genList: [0, 400],
  },
  { id: 4, group: [1, 4], stepList: [[2, 2]], rateList: [1, 1.2], genList: [0, 600] },
]);

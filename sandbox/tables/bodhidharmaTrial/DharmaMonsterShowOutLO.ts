import { DharmaMonsterShowOutLO } from '#tables/bodhidharmaTrial/DharmaMonsterShowOutLO';
import { rows } from '#tables/core/TableWriter';

/** For each kind of monk, the least and the most of them. */
const GROUPS: readonly (readonly [kind: number, least: number, most: number])[][] = [
  [[1, 2, 3]],
  [
    [2, 1, 2],
    [1, 1, 1],
  ],
  [
    [1, 1, 2],
    [3, 1, 1],
  ],
  [
    [2, 1, 1],
    [3, 1, 2],
  ],
];

export default rows(
  DharmaMonsterShowOutLO,
  GROUPS.map((group, index) => ({
    id: index + 1,
    group: group.map(([kind]) => kind),
    stepList: group.map(([, least, most]) => [least, most]),
    genList: group.map((_, place) => 400 * place),
  })),
);

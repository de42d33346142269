import { rows } from '#tables/core/TableWriter';
import { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';
import { figureOf } from './mainLine';

/** The waves that every chapter has: for each kind of its figures, the least and the most of them. */
const WAVES: readonly (readonly [kind: number, least: number, most: number])[][] = [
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
  [
    [1, 1, 2],
    [9, 1, 1],
  ],
];

export default rows(
  HangMonsterShowOutLO,
  [1, 2, 3, 4].flatMap((chapter) =>
    WAVES.map((wave, index) => ({
      id: 10 * chapter + index + 1,
      group: wave.map(([kind]) => figureOf(chapter, kind)),
      stepList: wave.map(([, least, most]) => [least, most]),
      genList: wave.map((_, place) => 400 * place),
    })),
  ),
);

/** For each kind of enemy in a wave, the least and the most of them. */
export type Wave = readonly (readonly [kind: number, least: number, most: number])[];

/** From a few weak ones to a strong one with company. */
export const WAVES: readonly Wave[] = [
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

/** The columns of a wave. One kind comes after the other. */
export function waveColumns(wave: Wave, idOf = (kind: number) => kind) {
  return {
    group: wave.map(([kind]) => idOf(kind)),
    stepList: wave.map(([, least, most]) => [least, most]),
    genList: wave.map((_, place) => 400 * place),
  };
}

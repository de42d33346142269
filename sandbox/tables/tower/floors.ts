import { figureOf } from '../hang/mainLine';

/** The first difficulty has so many floors that all levels of the tower's fund are reached in it. */
export const DIFFICULTIES = [
  { id: 1, name: '初登', floors: 50 },
  { id: 2, name: '险峰', floors: 30 },
  { id: 3, name: '绝顶', floors: 30 },
];

/** Every fifth floor has a box, and a stronger guard before it. */
const BOX_EVERY = 5;

export interface SampleFloor {
  id: number;
  difficulty: number;
  level: number;
  monsterId: number;
  figure: number;
  hasBox: boolean;
}

export const FLOORS: readonly SampleFloor[] = DIFFICULTIES.flatMap(({ id, floors }) =>
  Array.from({ length: floors }, (_, below) => ({ difficulty: id, level: below + 1 })),
).map((floor, index) => {
  const hasBox = floor.level % BOX_EVERY === 0;
  const chapter = 1 + (Math.floor(index / BOX_EVERY) % 4);
  const figure = figureOf(chapter, hasBox ? 9 : 1 + (index % 3));
  return { ...floor, id: index + 1, monsterId: 3001 + index, figure, hasBox };
});

/** The strength of the first guard, half of a new climber's. A few floors on, each asks for something to be raised. */
const FIRST_STRENGTH = 34_000;
const GAIN = 1.068;
const BOX_GUARD = 1.2;

/** The fight power of a floor's guard. */
export function strengthOf({ id, hasBox }: SampleFloor): number {
  return FIRST_STRENGTH * GAIN ** (id - 1) * (hasBox ? BOX_GUARD : 1);
}

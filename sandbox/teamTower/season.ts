import type { GameWorld } from '../game/GameWorld';
import { DAY_MS } from '../game/WorldClock';
import { WATERS } from '../tables/teamTower/tower';

const SEASON_DAYS = 14;

/** The difficulty of a season. */
export function waterOf(season: number): number {
  return WATERS[season % WATERS.length]?.id ?? 1;
}

/** When the last season of that difficulty has begun. */
export function lastStartOf(difficulty: number, world: GameWorld): number {
  const { number, startTime } = seasonOf(world);
  const back = WATERS.findIndex((_, seasons) => waterOf(number - seasons) === difficulty);
  return startTime - Math.max(0, back) * SEASON_DAYS * DAY_MS;
}

/** The present season. Its number follows from the date alone. */
export function seasonOf(world: GameWorld) {
  const midnight = new Date(world.now()).setHours(0, 0, 0, 0);
  const day = Math.round(midnight / DAY_MS);
  const number = Math.floor(day / SEASON_DAYS);
  const midnightIn = (days: number) => new Date(midnight).setDate(new Date(midnight).getDate() + days);
  const startTime = midnightIn(-(day % SEASON_DAYS));
  const endTime = midnightIn(SEASON_DAYS - (day % SEASON_DAYS));
  return { number, startTime, vo: { difficult: waterOf(number), endTime } };
}

import { measure } from './figure';
import { median } from './median';

/** What `work` takes on the machine for which the budgets are written. */
const USUAL_MS = 0.23;
const MEASURE_MS = 300;
const OBJECTS = 2000;

/** How many times as long as on that machine the same work takes here and now, but never less than 1. */
export async function slowness(): Promise<number> {
  return Math.max(1, median(await measure(work, MEASURE_MS)) / USUAL_MS);
}

/** Objects, a map and some arithmetic, as in the game. */
function work(): void {
  const places = new Map<string, { x: number; y: number; near: number[] }>();
  for (let id = 0; id < OBJECTS; id++) places.set(`place${id}`, { x: id / 2, y: id % 7, near: [id, id + 1] });
  for (let id = 0; id < OBJECTS; id++) {
    const place = places.get(`place${id}`);
    if (place) place.x = Math.sqrt(place.x ** 2 + place.y ** 2) * place.near.length;
  }
}

import type { CartLand, Spot, Stronghold } from './CartLand';

/** The width of the stage: the land scrolls in one direction, and no edge cuts a place. */
const WIDTH = 720;
/** From one stronghold up to the next, which stands at the other side. */
const CLIMB = 230;
const ASIDE = 178;
/** Below the first stronghold, and above the last, where mountains end the land. */
const BELOW = 96;
const ABOVE = 470;
/** The road turns at each stronghold, and a horse needs room for that. */
const TURN = 30;
/** Moves the strongholds a little, so that they don't stand in a straight line. */
const SWAY = [0, 12, -8, 8, -12, 4];

/** A road from the foot of a land to its mountains. Its strongholds have the ids 1, 2, 3 … on the way up. */
export function windingLand(picture: string, buildings: readonly string[], firstSide: 1 | -1): CartLand {
  const h = BELOW + CLIMB * (buildings.length - 1) + ABOVE;
  const sway = (index: number) => SWAY[index % SWAY.length] as number;
  const places = buildings.map((building, index) => ({
    x: (index % 2 ? -firstSide : firstSide) * (ASIDE + sway(index)),
    y: BELOW - h / 2 + index * CLIMB + sway(index + 2),
    building,
  }));
  const strongholds: Record<number, Stronghold> = {};
  const roads: Record<string, readonly Spot[]> = {};
  for (const [index, place] of places.entries()) {
    const next = places[index + 1];
    strongholds[index + 1] = place;
    if (next)
      roads[`${index + 1}_${index + 2}`] = [
        inward(place, TURN),
        halfway(place, next, sway(index + 1)),
        inward(next, -TURN),
      ];
  }
  return { picture, w: WIDTH, h, strongholds, roads };
}

/** The point halfway, a little above or below the straight line. */
const halfway = (from: Spot, to: Spot, up: number): Spot => ({
  x: (from.x + to.x) / 2,
  y: (from.y + to.y) / 2 + up * 2,
});
const inward = ({ x, y }: Spot, up: number): Spot => ({ x: x - Math.sign(x) * 26, y: y + up });

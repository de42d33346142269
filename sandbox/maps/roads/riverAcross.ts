import type { CartLand, Spot } from '#features/escort/map/CartLand';

/** The river's bends: x to the side of the next stronghold, y up from this one. No building stands between them. */
const COURSE = [
  [-420, 400],
  [-260, 385],
  [-150, 350],
  [-40, 265],
  [50, 165],
  [130, 125],
  [250, 140],
  [420, 110],
] as const;

/** A river through a winding land. It crosses the road that leads up from the stronghold. */
export function riverAcross({ strongholds }: CartLand, from: number): Spot[] {
  const { x, y } = strongholds[from] as Spot;
  return COURSE.map(([aside, up]) => ({ x: x < 0 ? aside : -aside, y: y + up }));
}

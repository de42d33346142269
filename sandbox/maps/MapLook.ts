import type { MountainLook } from './mountains';
import type { Panorama } from './Panorama';

/** Something that stands in a landscape, drawn with its foot at (0, 0), and how many of it are in one round. */
export type Props = readonly (readonly [count: number, draw: (panorama: Panorama) => string])[];

export interface Range extends Omit<MountainLook, 'mist'> {
  count: number;
  height: number;
}

/** All that makes one landscape. */
export interface MapLook {
  sky: readonly [top: string, middle: string];
  /** The air at the horizon. */
  mist: string;
  /** The sun, or a moon with its seas. */
  disc: { color: string; radius: number; seas?: string };
  cloud: string;
  hasStars?: boolean;
  /** From the farthest on: two that hardly move, and one that passes by. */
  ranges: readonly [Range, Range, Range];
  /** At the foot of the nearest range. */
  distant: Props;
  ground: readonly [far: string, near: string];
  road: { kind: 'trodden' | 'paved' | 'drifted'; color: string };
  /** In front of the road, in place of the ground. */
  water?: string;
  /** Small things on the ground beside the road. */
  litter: Props;
  /** Behind the road, from the back to the front. */
  roadside: Props;
  /** Stands in the middle of the picture where a battle begins, with nothing else before it. */
  landmark?: string;
  /** The dark bank in front of everything, and what grows on it. */
  bank: string;
  foreground: Props;
}

import { fill } from '../art/Picture';
import { mix } from '../art/palette';
import { type Point, polygon, times } from '../art/paths';
import type { Panorama } from './Panorama';
import { dabs, leaf } from './strokes';

export type MountainKind = 'pillar' | 'hill' | 'dune' | 'crag';

/** Height at a distance from the summit, both from 0 to 1; how wide it is for its height; how rough its outline is. */
const SHAPES: Record<MountainKind, { profile: (away: number) => number; width: number; roughness: number }> = {
  pillar: { profile: (away) => 0.8 * Math.exp(-((away * 2.2) ** 3)) + 0.2 * (1 - away), width: 0.6, roughness: 0.02 },
  hill: { profile: (away) => (1 + Math.cos(away ** 0.85 * Math.PI)) / 2, width: 1.7, roughness: 0.014 },
  dune: { profile: (away) => (1 - away) ** 1.5, width: 2.8, roughness: 0 },
  crag: { profile: (away) => (1 - away) ** 1.25, width: 0.95, roughness: 0.04 },
};

export interface MountainLook {
  kind: MountainKind;
  color: string;
  /** Into which its foot fades. */
  mist: string;
  /** The side that is turned away from the light. */
  shade: string;
  /** Dots of far trees along its ridge. */
  moss?: string;
}

const STEPS = 44;

/** One mountain with its foot at (x, y). */
export function putMountain(panorama: Panorama, [x, y]: Point, height: number, look: MountainLook): void {
  const { brush } = panorama;
  const { profile, width, roughness } = SHAPES[look.kind];
  const [left, right] = [brush.between(0.8, 1.2) * width * height, brush.between(0.8, 1.2) * width * height];
  let tremble = 0;
  const ridge = Array.from({ length: STEPS + 1 }, (_, i): Point => {
    const side = (i / STEPS) * 2 - 1;
    tremble = tremble * 0.6 + brush.between(-1, 1) * roughness * height;
    return [side * (side < 0 ? left : right), -Math.max(0, profile(Math.abs(side)) * height + tremble)];
  });
  const summit = ridge[STEPS / 2];
  const spine = Array.from({ length: 13 }, (_, i): Point => {
    const down = 1 - i / 12;
    const sway =
      look.kind === 'dune' ? Math.sin(down * 5) * 0.3 * down : brush.between(-0.07, 0.09) * down + down * 0.12;
    return [sway * right, summit[1] * (1 - down)];
  });
  const body = panorama.downwards([0, look.color], [0.45, mix(look.color, look.mist, 0.3)], [1, look.mist]);
  const shade = panorama.downwards([0, look.shade, 0.85], [0.55, look.shade, 0.35], [0.95, look.shade, 0]);
  let svg = fill(polygon(ridge), body) + fill(polygon([...ridge.slice(STEPS / 2), ...spine]), shade);
  const high = ridge.filter(([, top]) => top < -height * 0.35);
  if (roughness > 0) {
    const folds = times(16, () => {
      const [fromX, fromY] = brush.pick(high);
      const slant = Math.PI / 2 - (fromX / right) * (look.kind === 'pillar' ? 0.3 : 0.5) + brush.between(-0.1, 0.1);
      return leaf(fromX * 0.85, fromY + height * brush.between(0.03, 0.14), slant, height * 0.26, height * 0.012, 4);
    });
    svg += fill(folds, look.shade, 0.4);
  }
  if (look.moss) {
    const dots = times(12, () => dabs(brush, brush.pick(high), [height * 0.05, height * 0.015], 7, 7));
    svg += fill(dots, look.moss, 0.7);
  }
  panorama.put(x, y, svg, { reach: Math.max(left, right) });
}

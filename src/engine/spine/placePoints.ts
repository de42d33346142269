import type { BoundPoints } from './SkeletonParts';
import { BONE_WORLD } from './SkeletonPose';

/**
 * Writes the places of an attachment's points in the skeleton, as x and y in turn. `deform` is added to the points
 * before their bones move them.
 */
export function placePoints(
  world: Float32Array,
  slotBone: number,
  points: BoundPoints,
  deform: Float32Array | null,
  out: Float32Array,
  first: number,
): void {
  if (points.bones) placeByWeights(world, points.bones, points, deform, out, first);
  else placeByBone(world, slotBone * BONE_WORLD, points, deform, out, first);
}

/** For points that all follow one bone. */
function placeByBone(
  world: Float32Array,
  bone: number,
  { values, count }: BoundPoints,
  deform: Float32Array | null,
  out: Float32Array,
  first: number,
): void {
  const xx = world[bone];
  const xy = world[bone + 1];
  const yx = world[bone + 2];
  const yy = world[bone + 3];
  const originX = world[bone + 4];
  const originY = world[bone + 5];
  for (let i = 0; i < count * 2; i += 2) {
    const x = values[i] + (deform ? deform[i] : 0);
    const y = values[i + 1] + (deform ? deform[i + 1] : 0);
    out[first + i] = xx * x + yx * y + originX;
    out[first + i + 1] = xy * x + yy * y + originY;
  }
}

/** For points that follow several bones. For each point, `bones` has their number and then their indices. */
function placeByWeights(
  world: Float32Array,
  bones: NonNullable<BoundPoints['bones']>,
  { values, count }: BoundPoints,
  deform: Float32Array | null,
  out: Float32Array,
  first: number,
): void {
  let atBone = 0;
  let atValue = 0;
  let atDeform = 0;
  for (let i = 0; i < count; i++) {
    let sumX = 0;
    let sumY = 0;
    for (let left = bones[atBone++]; left > 0; left--) {
      const bone = bones[atBone++] * BONE_WORLD;
      const x = values[atValue] + (deform ? deform[atDeform] : 0);
      const y = values[atValue + 1] + (deform ? deform[atDeform + 1] : 0);
      const weight = values[atValue + 2];
      sumX += (world[bone] * x + world[bone + 2] * y + world[bone + 4]) * weight;
      sumY += (world[bone + 1] * x + world[bone + 3] * y + world[bone + 5]) * weight;
      atValue += 3;
      atDeform += 2;
    }
    out[first + i * 2] = sumX;
    out[first + i * 2 + 1] = sumY;
  }
}

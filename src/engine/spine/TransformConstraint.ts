import { bonesBelow, indexOf } from './boneList';
import type { PoseConstraint } from './PoseConstraint';
import { readTrack } from './readKeys';
import type { AnimationJson, TransformJson, TransformKeyJson } from './SkeletonJson';
import { BoneChannel, type BoneData, type ChannelTimeline } from './SkeletonParts';
import { BONE_WORLD, type SkeletonPose } from './SkeletonPose';

const RADIANS = Math.PI / 180;

/** The bone's channel that each of the six mixes affects. */
const MIXED = [
  BoneChannel.ROTATION,
  BoneChannel.X,
  BoneChannel.Y,
  BoneChannel.SCALE_X,
  BoneChannel.SCALE_Y,
  BoneChannel.SHEAR_Y,
] as const;

/** Moves bones towards the place of a target bone, or by the target's distance from its rest. */
export class TransformConstraint implements PoseConstraint {
  readonly order: number;
  private readonly name: string;
  private readonly target: number;
  private readonly moved: number[];
  private readonly below: number[];
  private readonly isLocal: boolean;
  private readonly isRelative: boolean;
  /** Added to the target's values, in the order of `MIXED`. */
  private readonly offsets: number[];
  private readonly channel: number;

  constructor(json: TransformJson, bones: readonly BoneData[], setup: number[]) {
    const asked = `constraint "${json.name}" uses a bone`;
    this.name = json.name;
    this.order = json.order ?? 0;
    this.target = indexOf(bones, json.target, asked);
    this.moved = json.bones.map((name) => indexOf(bones, name, asked));
    this.below = bonesBelow(bones, this.moved);
    this.isLocal = json.local ?? false;
    this.isRelative = json.relative ?? false;
    const { rotation = 0, x = 0, y = 0, scaleX = 0, scaleY = 0, shearY = 0 } = json;
    this.offsets = [rotation, x, y, scaleX, scaleY, shearY];
    this.channel = setup.length;
    setup.push(...mixesOf(json));
  }

  apply(pose: SkeletonPose): void {
    const mixes = pose.channels.subarray(this.channel, this.channel + MIXED.length);
    for (const bone of this.moved) {
      if (this.isLocal) this.moveLocally(pose, bone, mixes);
      else this.moveInSkeleton(pose, bone, mixes);
    }
    for (const bone of this.below) pose.placeBone(bone);
  }

  readKeys(animation: AnimationJson, channels: ChannelTimeline[]): void {
    const keys = animation.transform?.[this.name];
    if (!keys) return;
    const all = keys.map(mixesOf);
    for (let part = 0; part < MIXED.length; part++) {
      const values = all.map((mixes) => mixes[part]);
      channels.push({ channel: this.channel + part, track: readTrack(keys, values, part) });
    }
  }

  /** Changes each bone's values in the space of its own parent. */
  private moveLocally(pose: SkeletonPose, bone: number, mixes: Float32Array): void {
    const { channels } = pose;
    MIXED.forEach((offset, part) => {
      const mix = mixes[part];
      if (mix === 0) return;
      const own = bone * BoneChannel.COUNT + offset;
      const wanted = channels[this.target * BoneChannel.COUNT + offset] + this.offsets[part];
      const isScale = offset === BoneChannel.SCALE_X || offset === BoneChannel.SCALE_Y;
      const now = channels[own];
      if (!this.isRelative) {
        let change = wanted - now;
        if (offset === BoneChannel.ROTATION) change -= Math.round(change / 360) * 360;
        channels[own] = now + change * mix;
      } else {
        channels[own] = isScale ? now * (1 + (wanted - 1) * mix) : now + wanted * mix;
      }
    });
    pose.placeBone(bone);
  }

  private moveInSkeleton(pose: SkeletonPose, bone: number, mixes: Float32Array): void {
    const { world } = pose;
    const at = bone * BONE_WORLD;
    const to = this.target * BONE_WORLD;
    const [turn, x, y, scaleX, scaleY, shearY] = mixes as unknown as [number, number, number, number, number, number];
    const [rotation, offsetX, offsetY, addX, addY, addShear] = this.offsets as [
      number,
      number,
      number,
      number,
      number,
      number,
    ];
    if (turn !== 0) {
      const own = this.isRelative ? 0 : angleOf(world, at);
      const angle = shortest(angleOf(world, to) - own + rotation * RADIANS) * turn;
      rotate(world, at, angle);
      rotate(world, at + 2, angle);
    }
    if (x !== 0 || y !== 0) {
      const wantedX = world[to] * offsetX + world[to + 2] * offsetY + world[to + 4];
      const wantedY = world[to + 1] * offsetX + world[to + 3] * offsetY + world[to + 5];
      world[at + 4] = world[at + 4] + (wantedX - (this.isRelative ? 0 : world[at + 4])) * x;
      world[at + 5] = world[at + 5] + (wantedY - (this.isRelative ? 0 : world[at + 5])) * y;
    }
    if (scaleX !== 0) this.stretch(world, at, to, addX, scaleX);
    if (scaleY !== 0) this.stretch(world, at + 2, to + 2, addY, scaleY);
    if (shearY !== 0) {
      const wanted = shortest(angleOf(world, to + 2) - angleOf(world, to)) + addShear * RADIANS;
      const own = this.isRelative ? Math.PI / 2 : angleOf(world, at + 2) - angleOf(world, at);
      rotate(world, at + 2, shortest(wanted - own) * shearY);
    }
  }

  private stretch(world: Float32Array, axis: number, target: number, offset: number, mix: number): void {
    const length = Math.hypot(world[axis], world[axis + 1]);
    if (length === 0) return;
    const wanted = Math.hypot(world[target], world[target + 1]) + offset;
    const scale = this.isRelative ? 1 + (wanted - 1) * mix : 1 + (wanted / length - 1) * mix;
    world[axis] *= scale;
    world[axis + 1] = world[axis + 1] * scale;
  }
}

/** Older files have one mix for both directions. */
function mixesOf(json: TransformKeyJson): number[] {
  const x = json.mixX ?? json.translateMix ?? 1;
  const scaleX = json.mixScaleX ?? json.scaleMix ?? 1;
  return [
    json.mixRotate ?? json.rotateMix ?? 1,
    x,
    json.mixY ?? json.translateMix ?? x,
    scaleX,
    json.mixScaleY ?? json.scaleMix ?? scaleX,
    json.mixShearY ?? json.shearMix ?? 1,
  ];
}

function angleOf(world: Float32Array, at: number): number {
  return Math.atan2(world[at + 1], world[at]);
}

function shortest(radians: number): number {
  return radians - Math.round(radians / (2 * Math.PI)) * 2 * Math.PI;
}

function rotate(world: Float32Array, axis: number, radians: number): void {
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  const [x, y] = [world[axis], world[axis + 1]];
  world[axis] = x * cos - y * sin;
  world[axis + 1] = x * sin + y * cos;
}

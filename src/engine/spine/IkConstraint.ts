import { clamp } from '#framework/core/numbers';
import { bonesBelow, indexOf } from './boneList';
import type { PoseConstraint } from './PoseConstraint';
import { readTrack } from './readKeys';
import type { AnimationJson, IkJson, IkKeyJson } from './SkeletonJson';
import { BoneChannel, type BoneData, type ChannelTimeline } from './SkeletonParts';
import { BONE_WORLD, type SkeletonPose } from './SkeletonPose';

const DEGREES = 180 / Math.PI;

/** Turns one or two bones, so that the tip of the last one reaches for a target bone. */
export class IkConstraint implements PoseConstraint {
  readonly order: number;
  private readonly name: string;
  private readonly target: number;
  private readonly chain: number[];
  private readonly lengths: number[];
  private readonly below: number[];
  private readonly isUniform: boolean;
  /** The first of its five channels: mix, softness, bend direction, compress, stretch. */
  private readonly channel: number;

  constructor(json: IkJson, bones: readonly BoneData[], setup: number[]) {
    const asked = `constraint "${json.name}" uses a bone`;
    this.name = json.name;
    this.order = json.order ?? 0;
    this.target = indexOf(bones, json.target, asked);
    this.chain = json.bones.map((name) => indexOf(bones, name, asked));
    this.lengths = this.chain.map((index) => bones[index].length);
    this.below = bonesBelow(bones, this.chain);
    this.isUniform = json.uniform ?? false;
    this.channel = setup.length;
    setup.push(...channelsOf(json));
  }

  apply(pose: SkeletonPose): void {
    const mix = pose.channels[this.channel];
    if (mix === 0) return;
    const x = pose.world[this.target * BONE_WORLD + 4];
    const y = pose.world[this.target * BONE_WORLD + 5];
    if (this.chain.length === 1) this.aim(pose, x, y, mix);
    else this.bend(pose, x, y, mix);
    for (const bone of this.below) pose.placeBone(bone);
  }

  readKeys(animation: AnimationJson, channels: ChannelTimeline[]): void {
    const keys = animation.ik?.[this.name];
    if (!keys) return;
    const all = keys.map(channelsOf);
    for (let part = 0; part < 5; part++) {
      // Only mix and softness change gradually. The others are switches.
      const own = part < 2 ? keys : keys.map(({ time }): IkKeyJson => ({ time, curve: 'stepped' }));
      const values = all.map((each) => each[part]);
      channels.push({ channel: this.channel + part, track: readTrack(own, values, part) });
    }
  }

  private aim(pose: SkeletonPose, x: number, y: number, mix: number): void {
    const { channels, world } = pose;
    const bone = this.chain[0];
    const at = bone * BONE_WORLD;
    const dx = x - world[at + 4];
    const dy = y - world[at + 5];
    turnBone(pose, bone, Math.atan2(dy, dx) - angleOf(world, at), mix);
    const length = this.lengths[0] * Math.hypot(world[at], world[at + 1]);
    const reach = Math.hypot(dx, dy);
    const isChanged = reach < length ? channels[this.channel + 3] === 1 : channels[this.channel + 4] === 1;
    if (isChanged && length > 0) {
      const scale = 1 + (reach / length - 1) * mix;
      const first = bone * BoneChannel.COUNT;
      channels[first + BoneChannel.SCALE_X] = channels[first + BoneChannel.SCALE_X] * scale;
      if (this.isUniform) channels[first + BoneChannel.SCALE_Y] = channels[first + BoneChannel.SCALE_Y] * scale;
    }
    pose.placeBone(bone);
  }

  /** Bends two bones. With the line to the target they form a triangle. */
  private bend(pose: SkeletonPose, x: number, y: number, mix: number): void {
    const { channels, world } = pose;
    const [upper, lower] = this.chain as [number, number];
    const from = upper * BONE_WORLD;
    const joint = lower * BONE_WORLD;
    const armX = world[joint + 4] - world[from + 4];
    const armY = world[joint + 5] - world[from + 5];
    const first = Math.hypot(armX, armY);
    const second = this.lengths[1] * Math.hypot(world[joint], world[joint + 1]);
    if (first === 0 || second === 0) return;
    const dx = x - world[from + 4];
    const dy = y - world[from + 5];
    let reach = Math.hypot(dx, dy);
    const softness = channels[this.channel + 1];
    const beyond = reach - (first + second - softness);
    // Near its full length the limb becomes slower, instead of suddenly being straight.
    if (softness > 0 && beyond > 0) reach -= beyond - softness * (1 - Math.exp(-beyond / softness));
    reach = clamp(reach, Math.abs(first - second), first + second);
    const cos = (reach * reach - first * first - second * second) / (2 * first * second);
    const side = channels[this.channel + 2] * sideOf(pose, upper);
    const fold = side * Math.acos(clamp(cos, -1, 1));
    const start = Math.atan2(dy, dx) - Math.atan2(second * Math.sin(fold), first + second * Math.cos(fold));
    const turned = start - Math.atan2(armY, armX);
    const rest = start + fold - angleOf(world, joint) - turned;
    turnBone(pose, upper, turned, mix);
    turnBone(pose, lower, rest, mix);
    pose.placeBone(upper);
    pose.placeBone(lower);
  }
}

function channelsOf(json: IkKeyJson): number[] {
  const { mix = 1, softness = 0, bendPositive = true, compress = false, stretch = false } = json;
  return [mix, softness, bendPositive ? 1 : -1, Number(compress), Number(stretch)];
}

function angleOf(world: Float32Array, at: number): number {
  return Math.atan2(world[at + 1], world[at]);
}

/** -1 if the bone's parent is mirrored, otherwise 1. */
function sideOf(pose: SkeletonPose, bone: number): number {
  const parent = pose.data.bones[bone].parent * BONE_WORLD;
  if (parent < 0) return 1;
  const { world } = pose;
  const area = world[parent] * world[parent + 3];
  return area - world[parent + 1] * world[parent + 2] < 0 ? -1 : 1;
}

/** Turns a bone the shorter way. The angle is in radians, in the skeleton's space. */
function turnBone(pose: SkeletonPose, bone: number, radians: number, mix: number): void {
  const degrees = radians * DEGREES;
  const shortest = degrees - Math.round(degrees / 360) * 360;
  const channel = bone * BoneChannel.COUNT + BoneChannel.ROTATION;
  pose.channels[channel] += shortest * mix * sideOf(pose, bone);
}

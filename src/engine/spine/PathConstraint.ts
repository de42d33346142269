import { bonesBelow, indexOf } from './boneList';
import { PathCurve, type PathPoint } from './PathCurve';
import type { PoseConstraint } from './PoseConstraint';
import { placePoints } from './placePoints';
import { readTrack } from './readKeys';
import type { AnimationJson, PathJson, TransformKeyJson } from './SkeletonJson';
import type { BoneData, ChannelTimeline, SlotData } from './SkeletonParts';
import { BONE_WORLD, type SkeletonPose } from './SkeletonPose';

/** Places bones along a line, such as the links of a chain. */
export class PathConstraint implements PoseConstraint {
  readonly order: number;
  private readonly slot: number;
  private readonly chain: number[];
  private readonly below: number[];
  /** The first of its five channels: position, spacing, and how much it turns and moves the bones in x and y. */
  private readonly channel: number;

  constructor(
    private readonly json: PathJson,
    bones: readonly BoneData[],
    slots: readonly SlotData[],
    setup: number[],
  ) {
    const asked = `constraint "${json.name}" uses`;
    this.order = json.order ?? 0;
    this.slot = indexOf(slots, json.target, `${asked} a slot`);
    this.chain = json.bones.map((name) => indexOf(bones, name, `${asked} a bone`));
    this.below = bonesBelow(bones, this.chain);
    this.channel = setup.length;
    setup.push(json.position ?? 0, json.spacing ?? 0, ...mixesOf(json));
  }

  apply(pose: SkeletonPose): void {
    const line = pose.shown[this.slot];
    if (line?.kind !== 'path') return;
    const [position, spacing, turn, moveX, moveY] = pose.channels.subarray(
      this.channel,
      this.channel + 5,
    ) as unknown as [number, number, number, number, number];
    const places = new Float32Array(line.points.count * 2);
    const { bone } = pose.data.slots[this.slot];
    placePoints(pose.world, bone, line.points, pose.deforms[this.slot] ?? null, places, 0);
    const curve = new PathCurve(line, places);
    const stops = this.findStops(pose, curve, position, spacing);
    this.chain.forEach((index, i) => {
      const at = index * BONE_WORLD;
      const [stop, next] = [stops[i], stops[i + 1]] as [PathPoint, PathPoint];
      pose.world[at + 4] = mix(pose.world[at + 4], stop.x, moveX);
      pose.world[at + 5] = mix(pose.world[at + 5], stop.y, moveY);
      if (turn > 0) this.turnBone(pose, index, stop, next, turn);
    });
    for (const index of this.below) pose.placeBone(index);
  }

  readKeys(animation: AnimationJson, channels: ChannelTimeline[]): void {
    const { position, spacing, mix } = animation.path?.[this.json.name] ?? {};
    [position, spacing].forEach((keys, part) => {
      if (!keys) return;
      // In older files the number has the same name as the list.
      const values = keys.map(
        (key) => key.value ?? (key as Record<string, number | undefined>)[part ? 'spacing' : 'position'] ?? 0,
      );
      channels.push({ channel: this.channel + part, track: readTrack(keys, values) });
    });
    if (!mix) return;
    const all = mix.map(mixesOf);
    for (let part = 0; part < 3; part++) {
      const values = all.map((mixes) => mixes[part]);
      channels.push({ channel: this.channel + 2 + part, track: readTrack(mix, values, part) });
    }
  }

  /** Where each bone begins, and where the last one ends. */
  private findStops(pose: SkeletonPose, curve: PathCurve, position: number, spacing: number): PathPoint[] {
    const { positionMode = 'percent', spacingMode = 'length' } = this.json;
    const lengths = this.chain.map((index) => lengthOf(pose, index));
    const sum = lengths.reduce((total, length) => total + length, 0) || 1;
    let distance = positionMode === 'percent' ? position * curve.length : position;
    const stops = [curve.pointAt(distance)];
    for (const length of lengths) {
      if (spacingMode === 'length') distance += length + spacing;
      else if (spacingMode === 'fixed') distance += spacing;
      else if (spacingMode === 'percent') distance += spacing * curve.length;
      else distance += (length / sum) * spacing * curve.length;
      stops.push(curve.pointAt(distance));
    }
    return stops;
  }

  private turnBone(pose: SkeletonPose, index: number, stop: PathPoint, next: PathPoint, turn: number): void {
    const { rotateMode = 'tangent', rotation = 0 } = this.json;
    const { world } = pose;
    const at = index * BONE_WORLD;
    const along = Math.atan2(next.y - stop.y, next.x - stop.x);
    const wanted = (rotateMode === 'tangent' ? stop.angle : along) + (rotation * Math.PI) / 180;
    const away = wanted - Math.atan2(world[at + 1], world[at]);
    const angle = (away - Math.round(away / (2 * Math.PI)) * 2 * Math.PI) * turn;
    const stretch = Math.hypot(next.x - stop.x, next.y - stop.y) / (lengthOf(pose, index) || 1);
    const scale = rotateMode === 'chainScale' ? mix(1, stretch, turn) : 1;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    for (const axis of [at, at + 2]) {
      const [x, y] = [world[axis], world[axis + 1]];
      const size = axis === at ? scale : 1;
      world[axis] = (x * cos - y * sin) * size;
      world[axis + 1] = (x * sin + y * cos) * size;
    }
  }
}

/** The length of the bone in the skeleton. */
function lengthOf(pose: SkeletonPose, index: number): number {
  const { length } = pose.data.bones[index];
  return length * Math.hypot(pose.world[index * BONE_WORLD], pose.world[index * BONE_WORLD + 1]);
}

const mix = (from: number, to: number, share: number) => from + (to - from) * share;

/** Older files have one mix for both directions. */
function mixesOf(json: TransformKeyJson): [turn: number, x: number, y: number] {
  const x = json.mixX ?? json.translateMix ?? 1;
  return [json.mixRotate ?? json.rotateMix ?? 1, x, json.mixY ?? json.translateMix ?? x];
}

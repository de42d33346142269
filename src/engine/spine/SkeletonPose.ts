import { inheritPart } from './inheritPart';
import { lastIndexAt } from './KeyTrack';
import type { SkeletonData } from './SkeletonData';
import {
  type Attachment,
  BoneChannel,
  type DeformTimeline,
  type SequenceTimeline,
  type SkeletonAnimation,
  type Skin,
  SLOT_CHANNELS,
} from './SkeletonParts';
import { pictureAt } from './sequencePicture';

const RADIANS = Math.PI / 180;

/** Numbers for a bone's place in the skeleton: its x axis, its y axis, its origin. */
export const BONE_WORLD = 6;

/**
 * A skeleton at one moment. `apply` always starts from the setup pose, so that the result doesn't depend on what was
 * shown before.
 */
export class SkeletonPose {
  /** See `SkeletonData.setupChannels`. */
  readonly channels: Float32Array;
  /** For each bone: x axis (x, y), y axis (x, y), origin (x, y). */
  readonly world: Float32Array;
  /** The attachment of each slot. */
  readonly shown: (Attachment | null)[];
  /** The picture of a sequence in each slot, or -1 for the attachment's first. */
  readonly pictures: Int16Array;
  /** Offsets for the points of the present attachment, or null. */
  readonly deforms: (Float32Array | null)[];
  /** Slot indices from back to front. */
  order: Uint16Array;
  private readonly setupOrder: Uint16Array;
  private readonly deformBuffers: (Float32Array | undefined)[] = [];
  private readonly setupShown: (Attachment | null)[];
  private skin: Skin | undefined;

  constructor(readonly data: SkeletonData) {
    const { bones, slots } = data;
    this.channels = data.setupChannels.slice();
    this.world = new Float32Array(bones.length * BONE_WORLD);
    this.setupShown = slots.map((slot, i) => data.findAttachment(undefined, i, slot.attachment));
    this.shown = [...this.setupShown];
    this.deforms = slots.map(() => null);
    this.pictures = new Int16Array(slots.length);
    this.setupOrder = new Uint16Array(slots.map((_, i) => i));
    this.order = this.setupOrder;
  }

  /** Attachments that the skin lacks are taken from the default one. */
  setSkin(name: string): void {
    this.skin = this.data.skins.get(name);
    for (let i = 0; i < this.setupShown.length; i++) {
      this.setupShown[i] = this.data.findAttachment(this.skin, i, this.data.slots[i].attachment);
    }
  }

  /** `time` is in seconds. Without an animation the setup pose is shown. */
  apply(animation: SkeletonAnimation | null | undefined, time: number): void {
    const { data } = this;
    this.channels.set(data.setupChannels);
    this.order = this.setupOrder;
    this.pictures.fill(-1);
    for (let i = 0; i < this.shown.length; i++) {
      this.shown[i] = this.setupShown[i];
      this.deforms[i] = null;
    }
    if (animation) this.applyAnimation(animation, time);
    for (let i = 0; i < data.bones.length; i++) this.placeBone(i);
    for (const constraint of data.constraints) constraint.apply(this);
  }

  /** Calculates a bone's place from its parent and its own channels. */
  placeBone(index: number): void {
    const { channels, world } = this;
    const bone = this.data.bones[index];
    const from = index * BoneChannel.COUNT;
    const to = index * BONE_WORLD;
    const x = channels[from];
    const y = channels[from + 1];
    const rotation = channels[from + 2] * RADIANS;
    const scaleX = channels[from + 3];
    const scaleY = channels[from + 4];
    const shearX = channels[from + 5];
    const shearY = channels[from + 6];
    let cos = Math.cos(rotation);
    let sin = Math.sin(rotation);
    let yx = -sin * scaleY;
    let yy = cos * scaleY;
    if (shearY !== 0) {
      yx = -Math.sin(rotation + shearY * RADIANS) * scaleY;
      yy = Math.cos(rotation + shearY * RADIANS) * scaleY;
    }
    if (shearX !== 0) {
      cos = Math.cos(rotation + shearX * RADIANS);
      sin = Math.sin(rotation + shearX * RADIANS);
    }
    const xx = cos * scaleX;
    const xy = sin * scaleX;
    if (bone.parent < 0) {
      world[to] = xx;
      world[to + 1] = xy;
      world[to + 2] = yx;
      world[to + 3] = yy;
      world[to + 4] = x;
      world[to + 5] = y;
      return;
    }
    const parent = bone.parent * BONE_WORLD;
    const pxx = world[parent];
    const pxy = world[parent + 1];
    const pyx = world[parent + 2];
    const pyy = world[parent + 3];
    world[to + 4] = pxx * x + pyx * y + world[parent + 4];
    world[to + 5] = pxy * x + pyy * y + world[parent + 5];
    if (bone.inherit !== 'normal') {
      inheritPart(world, to, parent, bone.inherit, rotation, [xx, xy, yx, yy]);
      return;
    }
    world[to] = pxx * xx + pyx * xy;
    world[to + 1] = pxy * xx + pyy * xy;
    world[to + 2] = pxx * yx + pyx * yy;
    world[to + 3] = pxy * yx + pyy * yy;
  }

  private applyAnimation(animation: SkeletonAnimation, time: number): void {
    const { channels } = this;
    for (const { channel, track } of animation.channels) {
      if (track.hasBegun(time)) channels[channel] = track.valueAt(time);
    }
    for (const { slot, times, names } of animation.attachments) {
      const at = lastIndexAt(times, time);
      if (at >= 0) this.shown[slot] = this.data.findAttachment(this.skin, slot, names[at]);
    }
    for (const deform of animation.deforms) this.deform(deform, time);
    for (const sequence of animation.sequences) this.showPicture(sequence, time);
    if (animation.drawOrder) {
      const at = lastIndexAt(animation.drawOrder.times, time);
      if (at >= 0) this.order = animation.drawOrder.orders[at];
    }
  }

  private deform({ slot, attachment, track, offsets }: DeformTimeline, time: number): void {
    const shown = this.shown[slot];
    const isMeant = shown === attachment || (shown?.kind === 'mesh' && shown.deformedLike === attachment);
    if (!isMeant || !track.hasBegun(time)) return;
    const position = track.valueAt(time);
    const from = offsets[Math.floor(position)];
    const next = offsets[Math.floor(position) + 1] ?? from;
    const share = position - Math.floor(position);
    let result = this.deformBuffers[slot];
    if (!result || result.length < from.length) {
      result = new Float32Array(from.length);
      this.deformBuffers[slot] = result;
    }
    for (let i = 0; i < from.length; i++) {
      result[i] = from[i] + (next[i] - from[i]) * share;
    }
    this.deforms[slot] = result;
  }

  private showPicture({ slot, attachment, times, keys }: SequenceTimeline, time: number): void {
    const at = lastIndexAt(times, time);
    const key = keys[at];
    if (!key || this.shown[slot] !== attachment) return;
    this.pictures[slot] = pictureAt(key, attachment.pictures.length, time - times[at]);
  }

  /** The first channel of a slot's colour. */
  slotChannel(slot: number): number {
    return this.data.bones.length * BoneChannel.COUNT + slot * SLOT_CHANNELS;
  }
}

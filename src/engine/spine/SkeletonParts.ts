import type { BlendMode } from '../render/MeshRun';
import type { KeyTrack } from './KeyTrack';

/** Which transformations a bone inherits from its parent. */
export type BoneInherit = 'normal' | 'onlyTranslation' | 'noRotationOrReflection' | 'noScale' | 'noScaleOrReflection';

export interface BoneData {
  name: string;
  /** Index of the parent, -1 for the root. Parents come before their children. */
  parent: number;
  length: number;
  inherit: BoneInherit;
}

export interface SlotData {
  name: string;
  bone: number;
  /** The attachment in the setup pose. */
  attachment: string | null;
  blend: BlendMode;
}

/** Points that follow one bone, namely the slot's, or several by weight. */
export interface BoundPoints {
  count: number;
  /** For each point the number of bones, then their indices. Null if only the slot's bone counts. */
  bones: Uint16Array | null;
  /** x and y in turn; or x, y and weight for each bone of each point. */
  values: Float32Array;
}

/** A picture on triangles. A flat one has four corners. */
export interface MeshAttachment {
  kind: 'mesh';
  name: string;
  points: BoundPoints;
  /** The coordinates of each picture in a sequence. Usually there is only one. */
  pictures: { page: number; uvs: Float32Array }[];
  firstPicture: number;
  indices: Uint16Array;
  /** 0 to 1 each: red, green, blue, alpha. */
  color: readonly [number, number, number, number];
  /** The attachment whose deformations also move this one. */
  deformedLike: MeshAttachment | null;
}

/** Clips everything from its slot to `endSlot` to its outline. */
export interface ClippingAttachment {
  kind: 'clipping';
  name: string;
  points: BoundPoints;
  /** The last slot that is clipped. */
  endSlot: number;
}

/** A line along which bones can be placed. */
export interface PathAttachment {
  kind: 'path';
  name: string;
  points: BoundPoints;
  isClosed: boolean;
}

export type Attachment = MeshAttachment | ClippingAttachment | PathAttachment;

/** Attachments by slot index, then by the name that slots and keys use. */
export type Skin = Map<string, Attachment>[];

/** The channels of a pose that belong to one bone. */
export const BoneChannel = {
  X: 0,
  Y: 1,
  ROTATION: 2,
  SCALE_X: 3,
  SCALE_Y: 4,
  SHEAR_X: 5,
  SHEAR_Y: 6,
  COUNT: 7,
} as const;

/** The channels of a pose that belong to one slot: red, green, blue and alpha. */
export const SLOT_CHANNELS = 4;

/** Changes one number of the pose, such as a bone's rotation. */
export interface ChannelTimeline {
  channel: number;
  track: KeyTrack;
}

/** The attachments of a slot over time. */
export interface AttachmentTimeline {
  slot: number;
  times: Float32Array;
  names: (string | null)[];
}

/** Moves the points of an attachment while it is visible. */
export interface DeformTimeline {
  slot: number;
  attachment: MeshAttachment | ClippingAttachment | PathAttachment;
  /** The index of the present entry in `offsets`. Its fraction is the share of the way to the next one. */
  track: KeyTrack;
  /** Added to the attachment's `x` and `y`, in the same order. */
  offsets: Float32Array[];
}

/** The picture of a sequence that an attachment shows, over time. */
export interface SequenceTimeline {
  slot: number;
  attachment: MeshAttachment;
  times: Float32Array;
  keys: { mode: SequenceMode; index: number; delay: number }[];
}

export type SequenceMode = 'hold' | 'once' | 'loop' | 'pingpong' | 'onceReverse' | 'loopReverse' | 'pingpongReverse';

export interface DrawOrderTimeline {
  times: Float32Array;
  /** Slot indices from back to front. */
  orders: Uint16Array[];
}

export interface SkeletonEvent {
  /** Seconds from the start of the animation. */
  time: number;
  name: string;
  int: number;
  float: number;
  string: string;
}

export interface SkeletonAnimation {
  name: string;
  /** Seconds. */
  duration: number;
  channels: ChannelTimeline[];
  attachments: AttachmentTimeline[];
  deforms: DeformTimeline[];
  sequences: SequenceTimeline[];
  drawOrder: DrawOrderTimeline | null;
  events: SkeletonEvent[];
}

import type { BlendMode } from '../render/MeshRun';
import type { KeyTrack } from './KeyTrack';

/** What a bone takes over from its parent. */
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
  /** Shown in the setup pose. */
  attachment: string | null;
  blend: BlendMode;
}

/** Points that follow one bone, the slot's, or several by weight. */
export interface BoundPoints {
  count: number;
  /** Each point in turn: how many bones, then their indices. Null: the slot's bone alone. */
  bones: Uint16Array | null;
  /** x and y in turn, or x, y and weight for each bone of each point. */
  values: Float32Array;
}

/** A picture spread over triangles; a flat one has four corners. */
export interface MeshAttachment {
  kind: 'mesh';
  name: string;
  points: BoundPoints;
  /** One set of coordinates for each picture of a sequence; usually one. */
  pictures: { page: number; uvs: Float32Array }[];
  firstPicture: number;
  indices: Uint16Array;
  /** 0 to 1 each: red, green, blue, alpha. */
  color: readonly [number, number, number, number];
  /** The attachment whose deformations move this one too. */
  deformedLike: MeshAttachment | null;
}

/** Cuts everything between its slot and `endSlot` to its outline. */
export interface ClippingAttachment {
  kind: 'clipping';
  name: string;
  points: BoundPoints;
  /** The last slot that is cut. */
  endSlot: number;
}

/** A line that bones can be laid along. */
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

/** Sets one number of the pose, such as a bone's rotation. */
export interface ChannelTimeline {
  channel: number;
  track: KeyTrack;
}

/** What a slot shows from each time on. */
export interface AttachmentTimeline {
  slot: number;
  times: Float32Array;
  names: (string | null)[];
}

/** Moves the points of an attachment while it is shown. */
export interface DeformTimeline {
  slot: number;
  attachment: MeshAttachment | ClippingAttachment | PathAttachment;
  /** Which entry of `offsets` holds, with the share of the way to the next as its fraction. */
  track: KeyTrack;
  /** Added to the attachment's `x` and `y` in their order. */
  offsets: Float32Array[];
}

/** Which picture of a sequence an attachment shows. */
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

import type { KeyJson } from './readKeys';
import type { BoneInherit, SequenceMode } from './SkeletonParts';

/** The published file format, as far as it is needed. Files leave out default values. */
export interface SkeletonJson {
  skeleton?: { spine?: string };
  bones?: BoneJson[];
  slots?: SlotJson[];
  /** A list; up to version 3.7 an object by name. */
  skins?: { name: string; attachments?: SkinJson }[] | Record<string, SkinJson>;
  events?: Record<string, EventJson>;
  animations?: Record<string, AnimationJson>;
  ik?: IkJson[];
  transform?: TransformJson[];
  path?: PathJson[];
}

export interface BoneJson {
  name: string;
  parent?: string;
  length?: number;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  shearX?: number;
  shearY?: number;
  /** Called `transform` before version 4.2. */
  inherit?: BoneInherit;
  transform?: BoneInherit;
}

export interface SlotJson {
  name: string;
  bone: string;
  color?: string;
  attachment?: string;
  blend?: 'normal' | 'additive' | 'multiply' | 'screen';
}

/** By slot, then by the name that slots and keys use. */
export type SkinJson = Record<string, Record<string, AttachmentJson>>;

export interface AttachmentJson {
  type?: string;
  name?: string;
  path?: string;
  color?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  width?: number;
  height?: number;
  uvs?: number[];
  triangles?: number[];
  vertices?: number[];
  vertexCount?: number;
  /** For a linked mesh: the mesh whose shape it has. */
  parent?: string;
  skin?: string;
  /** For a linked mesh: whether the parent's deformations also move it. Called `deform` before version 4. */
  timelines?: boolean;
  deform?: boolean;
  /** For a clipping shape: the last slot that it clips. */
  end?: string;
  closed?: boolean;
  sequence?: { count: number; start?: number; digits?: number; setup?: number };
}

export interface EventJson {
  int?: number;
  float?: number;
  string?: string;
}

/** The field of a key with one number: `angle` in old rotations, otherwise `value`. */
export interface NumberKeyJson extends KeyJson {
  angle?: number;
  value?: number;
  x?: number;
  y?: number;
}

export interface ColorKeyJson extends KeyJson {
  color?: string;
  light?: string;
  value?: number;
}

export interface DeformKeyJson extends KeyJson {
  offset?: number;
  vertices?: number[];
}

export interface SequenceKeyJson {
  time?: number;
  mode?: SequenceMode;
  index?: number;
  delay?: number;
}

/** All kinds except lists of attachments are lists of colours. */
export interface SlotKeysJson {
  attachment?: { time?: number; name?: string | null }[];
  /** Of version 3.8. */
  color?: ColorKeyJson[];
  twoColor?: ColorKeyJson[];
  /** Of version 4. */
  rgba?: ColorKeyJson[];
  rgb?: ColorKeyJson[];
  alpha?: ColorKeyJson[];
  rgba2?: ColorKeyJson[];
  rgb2?: ColorKeyJson[];
}

/** By skin, slot and attachment. */
type ByAttachment<T> = Record<string, Record<string, Record<string, T>>>;

export interface AnimationJson {
  bones?: Record<string, Record<string, NumberKeyJson[]>>;
  slots?: Record<string, SlotKeysJson>;
  deform?: ByAttachment<DeformKeyJson[]>;
  /** Replaces `deform` since version 4. */
  attachments?: ByAttachment<{ deform?: DeformKeyJson[]; sequence?: SequenceKeyJson[] }>;
  drawOrder?: DrawOrderKeyJson[];
  draworder?: DrawOrderKeyJson[];
  events?: ({ time?: number; name: string } & EventJson)[];
  ik?: Record<string, IkKeyJson[]>;
  transform?: Record<string, TransformKeyJson[]>;
  path?: Record<string, { position?: NumberKeyJson[]; spacing?: NumberKeyJson[]; mix?: TransformKeyJson[] }>;
}

export interface DrawOrderKeyJson {
  time?: number;
  offsets?: { slot: string; offset: number }[];
}

export interface IkJson {
  name: string;
  order?: number;
  bones: string[];
  target: string;
  mix?: number;
  softness?: number;
  bendPositive?: boolean;
  compress?: boolean;
  stretch?: boolean;
  uniform?: boolean;
}

export type IkKeyJson = KeyJson & Pick<IkJson, 'mix' | 'softness' | 'bendPositive' | 'compress' | 'stretch'>;

/** Version 3.8 has `translateMix` and `scaleMix`, each for both directions. */
interface MixJson {
  rotateMix?: number;
  translateMix?: number;
  scaleMix?: number;
  shearMix?: number;
  mixRotate?: number;
  mixX?: number;
  mixY?: number;
  mixScaleX?: number;
  mixScaleY?: number;
  mixShearY?: number;
}

export interface TransformJson extends MixJson {
  name: string;
  order?: number;
  bones: string[];
  target: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  shearY?: number;
  relative?: boolean;
  local?: boolean;
}

export type TransformKeyJson = KeyJson & MixJson;

export interface PathJson extends MixJson {
  name: string;
  order?: number;
  bones: string[];
  target: string;
  positionMode?: 'fixed' | 'percent';
  spacingMode?: 'length' | 'fixed' | 'percent' | 'proportional';
  rotateMode?: 'tangent' | 'chain' | 'chainScale';
  rotation?: number;
  position?: number;
  spacing?: number;
}

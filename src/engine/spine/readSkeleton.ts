import type { Texture2D } from '../assets/Texture2D';
import { AnimationReader } from './AnimationReader';
import { indexOf } from './boneList';
import { AttachmentReader, readColor } from './readAttachments';
import { readConstraints } from './readConstraints';
import type { SkeletonAtlas } from './SkeletonAtlas';
import type { SkeletonContent } from './SkeletonData';
import type { AnimationJson, BoneJson, SkeletonJson } from './SkeletonJson';
import type { BoneData, SlotData } from './SkeletonParts';
import { splitSkeleton } from './splitSkeleton';

/**
 * Reads a skeleton file, parsed or as text. If it refers to something that doesn't exist, an error says what is
 * missing. For animations this happens only when they are read.
 */
export function readSkeleton(
  file: SkeletonJson | string,
  atlas: SkeletonAtlas,
  textures: readonly Texture2D[],
): SkeletonContent {
  const { json, animations } =
    typeof file === 'string' ? splitSkeleton(file) : { json: file, animations: Object.entries(file.animations ?? {}) };
  if (!json.bones?.length) throw new Error('it has no bones');
  const bones: BoneData[] = [];
  const setup: number[] = [];
  for (const bone of json.bones) {
    const parent = bone.parent === undefined ? -1 : indexOf(bones, bone.parent, `bone "${bone.name}" hangs on a bone`);
    bones.push({
      name: bone.name,
      parent,
      length: bone.length ?? 0,
      inherit: bone.inherit ?? bone.transform ?? 'normal',
    });
    setup.push(...boneChannels(bone));
  }
  const slots: SlotData[] = (json.slots ?? []).map((slot) => {
    setup.push(...readColor(slot.color));
    return {
      name: slot.name,
      bone: indexOf(bones, slot.bone, `slot "${slot.name}" hangs on a bone`),
      attachment: slot.attachment ?? null,
      blend: slot.blend ?? 'normal',
    };
  });
  const constraints = readConstraints(json, bones, slots, setup);
  const content: SkeletonContent = {
    bones,
    slots,
    skins: new AttachmentReader(slots, atlas, textures).read(json.skins),
    animations: new Map(),
    constraints,
    setupChannels: new Float32Array(setup),
  };
  const reader = new AnimationReader(content, json.events ?? {});
  const isOld = /^[23]\./.test(json.skeleton?.spine ?? '');
  for (const [name, animation] of animations) {
    content.animations.set(name, () => {
      const keys: AnimationJson = typeof animation === 'string' ? JSON.parse(animation) : animation;
      return reader.read(name, isOld ? renewed(keys) : keys);
    });
  }
  return content;
}

/**
 * Converts an animation of a version before 3.8. There a curve is a list of four fractions, which would be mistaken for
 * seconds and values, and the keys of paths are under "paths".
 */
function renewed({ paths, ...animation }: AnimationJson & { paths?: unknown }): AnimationJson {
  return JSON.parse(JSON.stringify({ path: paths, ...animation }), (_name, value) => {
    if (!Array.isArray(value?.curve) || typeof value.curve[0] !== 'number') return value;
    const [curve, c2, c3, c4] = value.curve;
    return { ...value, curve, c2, c3, c4 };
  });
}

/** In the order of `BoneChannel`. */
function boneChannels(bone: BoneJson): number[] {
  const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, shearX = 0, shearY = 0 } = bone;
  return [x, y, rotation, scaleX, scaleY, shearX, shearY];
}

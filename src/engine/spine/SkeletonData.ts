import { hostConsole } from '#framework/core/hostConsole';
import { Asset } from '../assets/Asset';
import { AssetTypes } from '../assets/AssetTypes';
import { Texture2D } from '../assets/Texture2D';
import type { DecodedImage } from '../host/HostImage';
import type { PoseConstraint } from './PoseConstraint';
import { readSkeleton } from './readSkeleton';
import { SkeletonAtlas } from './SkeletonAtlas';
import type { SkeletonJson } from './SkeletonJson';
import type { Attachment, BoneData, SkeletonAnimation, Skin, SlotData } from './SkeletonParts';

/** The content of a skeleton file. All components with the skeleton share it, so it must not be changed. */
export interface SkeletonContent {
  bones: BoneData[];
  slots: SlotData[];
  skins: Map<string, Skin>;
  /** Functions that read the animations, by their names. */
  animations: Map<string, () => SkeletonAnimation>;
  constraints: PoseConstraint[];
  /** The numbers of the setup pose: for each bone, then each slot, then each constraint. */
  setupChannels: Float32Array;
}

/** Bones, pictures and animations of a figure or an effect. */
export class SkeletonData extends Asset {
  readonly kind = 'spine';
  readonly bones: BoneData[];
  readonly slots: SlotData[];
  readonly skins: Map<string, Skin>;
  readonly animationNames: readonly string[];
  readonly constraints: PoseConstraint[];
  readonly setupChannels: Float32Array;
  private readonly unread: SkeletonContent['animations'];
  private readonly animationByName = new Map<string, SkeletonAnimation>();
  private readonly boneByName = new Map<string, number>();

  constructor(
    content: SkeletonContent,
    /** One texture for each page of the atlas. */
    readonly textures: readonly Texture2D[],
  ) {
    super();
    this.bones = content.bones;
    this.slots = content.slots;
    this.skins = content.skins;
    this.animationNames = [...content.animations.keys()];
    this.unread = new Map(content.animations);
    this.constraints = content.constraints;
    this.setupChannels = content.setupChannels;
    for (const texture of textures) texture.addRef();
    for (let i = 0; i < this.bones.length; i++) this.boneByName.set(this.bones[i].name, i);
  }

  /** An animation is read when it is first needed. A broken one counts as missing. */
  findAnimation(name: string): SkeletonAnimation | undefined {
    return this.animationByName.get(name) ?? this.readAnimation(name);
  }

  /** The index of a bone by its name or by its path; -1 when there is none. */
  findBone(nameOrPath: string): number {
    return (
      this.boneByName.get(nameOrPath) ?? this.boneByName.get(nameOrPath.slice(nameOrPath.lastIndexOf('/') + 1)) ?? -1
    );
  }

  /** The attachment with this name in a slot, from the given skin, or else from the default one. */
  findAttachment(skin: Skin | undefined, slot: number, name: string | null): Attachment | null {
    if (name === null) return null;
    return skin?.[slot]?.get(name) ?? this.skins.get('default')?.[slot]?.get(name) ?? null;
  }

  private readAnimation(name: string): SkeletonAnimation | undefined {
    const read = this.unread.get(name);
    if (!read) return undefined;
    this.unread.delete(name);
    try {
      this.animationByName.set(name, read());
    } catch (error) {
      hostConsole.error(`Skeleton "${this.name}": cannot read the animation "${name}"`, error);
    }
    return this.animationByName.get(name);
  }

  override destroy(): void {
    if (this.isValid) for (const texture of this.textures) texture.decRef();
    super.destroy();
  }
}

/** The files are the skeleton, its atlas, and the pictures of the atlas in order. */
function makeSkeleton([file, atlas, ...images]: unknown[]): SkeletonData {
  const textures = (images as DecodedImage[]).map(
    ({ width, height, source, view }) => new Texture2D(width, height, source, view),
  );
  const content = readSkeleton(file as SkeletonJson | string, new SkeletonAtlas(atlas as string), textures);
  return new SkeletonData(content, textures);
}

AssetTypes.register('spine', SkeletonData, makeSkeleton);
AssetTypes.takeJsonAsText('spine');

import type { Asset } from '#engine/assets/Asset';
import { AssetTypes } from '#engine/assets/AssetTypes';

/** The kinds of resources. Each has its own rules of counting and keeping. */
export const ResType = {
  TEXT: 0,
  JSON: 1,
  PREFAB: 2,
  BUFFER: 3,
  IMAGE: 4,
  TEXTURE: 5,
  ATLAS: 6,
  TTF: 7,
  ANIMCLIP: 8,
  SOUND: 9,
  SPINE: 10,
  MAT: 11,
} as const;

export type ResTypeValue = (typeof ResType)[keyof typeof ResType];

const BY_ASSET_TYPE: Record<string, ResTypeValue> = {
  text: ResType.TEXT,
  json: ResType.JSON,
  prefab: ResType.PREFAB,
  buffer: ResType.BUFFER,
  spriteFrame: ResType.IMAGE,
  texture: ResType.TEXTURE,
  font: ResType.TTF,
  clip: ResType.ANIMCLIP,
  sound: ResType.SOUND,
  spine: ResType.SPINE,
  material: ResType.MAT,
};

export function resTypeOf(asset: Asset): ResTypeValue | undefined {
  return BY_ASSET_TYPE[AssetTypes.nameOf(asset) ?? ''];
}

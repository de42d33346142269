import type { DecodedImage } from '../host/HostImage';
import { AssetTypes } from './AssetTypes';
import { BufferAsset } from './BufferAsset';
import { ImageAsset } from './ImageAsset';
import { JsonAsset } from './JsonAsset';
import { Material } from './Material';
import { Prefab } from './Prefab';
import { SpriteFrame, type SpriteFrameOptions } from './SpriteFrame';
import { TextAsset } from './TextAsset';
import { Texture2D } from './Texture2D';
import { TTFFont } from './TTFFont';

const textureOf = (content: unknown) => {
  const { width, height, source, view } = content as DecodedImage;
  return new Texture2D(width, height, source, view);
};

AssetTypes.register('text', TextAsset, ([text]) => new TextAsset(text as string));
AssetTypes.register('json', JsonAsset, ([json]) => new JsonAsset(json));
AssetTypes.register('buffer', BufferAsset, ([bytes]) => new BufferAsset(bytes as ArrayBuffer));
AssetTypes.register('texture', Texture2D, ([image]) => textureOf(image));
AssetTypes.register('spriteFrame', SpriteFrame, ([image], record) => {
  const { insets } = image as DecodedImage;
  return new SpriteFrame(textureOf(image), { insets, ...(record.data as SpriteFrameOptions | undefined) });
});
AssetTypes.register('image', ImageAsset, ([image]) => {
  const { width, height, source, view } = image as DecodedImage;
  return new ImageAsset(width, height, source, view);
});
AssetTypes.register('font', TTFFont, ([file], record) => {
  const data = record.data as { family?: string; letters?: Record<string, string>; unicodeRange?: string } | undefined;
  const family = data?.family ?? record.files[0];
  // A record without a file names a font of the device.
  if (!file || typeof document === 'undefined') return new TTFFont(family, data?.letters);
  const face = file as FontFace;
  face.family = family;
  if (data?.unicodeRange) face.unicodeRange = data.unicodeRange;
  document.fonts.add(face);
  return new TTFFont(family, data?.letters, face);
});
AssetTypes.register('material', Material, ([json]) => {
  const { effect, properties } = json as { effect: string; properties?: Record<string, unknown> };
  const material = new Material(effect);
  for (const [name, value] of Object.entries(properties ?? {})) material.setProperty(name, value);
  return material;
});
AssetTypes.register('prefab', Prefab, () => {
  throw new Error('A prefab is made by its view class, not from a file');
});

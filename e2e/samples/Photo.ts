import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture2D } from '#engine/assets/Texture2D';
import { HostImage } from '#engine/host/HostImage';
import { Sprite } from '#engine/render/Sprite';
import { Node } from '#engine/scene/Node';
import type { Sample } from '../Sample';

/** A file of pixels, as content servers have them among the drawn ones. */
export const sample: Sample = async ({ root }) => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 320 });
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  pen.fillStyle = '#5f8a7a';
  pen.fillRect(0, 160, 480, 160);
  pen.fillStyle = 'rgb(178 58 46 / 50%)';
  pen.arc(240, 160, 120, 0, 7);
  pen.fill();
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  const { width, height, source, view } = await HostImage.decode(new Uint8Array(await (file as Blob).arrayBuffer()));
  const photo = new Node('photo');
  photo.addComponent(Sprite).spriteFrame = new SpriteFrame(new Texture2D(width, height, source, view));
  root.addChildLast(photo);
};

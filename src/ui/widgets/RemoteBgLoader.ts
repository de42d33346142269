import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture2D } from '#engine/assets/Texture2D';
import { Host } from '#engine/host/Host';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import type { NXImage } from './NXImage';

/** Shows a channel's own background, from the client's assets or from the content server. */
export class RemoteBgLoader {
  /** Sets the same background on the splash, which fills this slot. */
  static setSplashBackground: ((frame: SpriteFrame) => void) | null = null;

  /** If there is no picture with this name, the image stays as it is. */
  static async changeImage(name: string, image: NXImage): Promise<void> {
    if (LoaderConfig.hasAsset(name)) {
      await image.setSprite(name);
      if (image.spriteFrame) RemoteBgLoader.setSplashBackground?.(image.spriteFrame);
      return;
    }
    const frame = await RemoteBgLoader.showRemote(name, image, 'testQRcode');
    if (frame) RemoteBgLoader.setSplashBackground?.(frame);
  }

  /** Shows a picture of the content server, or in a preview build that of `previewName`. Null if there is none. */
  static async showRemote(name: string, image: NXImage, previewName: string): Promise<SpriteFrame | null> {
    const frame = await (Host.PREVIEW
      ? RemoteBgLoader.previewPicture(previewName)
      : RemoteBgLoader.remotePicture(name));
    if (!frame || !image.isValid) return null;
    image.skin = '';
    image.spriteFrame = frame;
    image.enabled = true;
    return frame;
  }

  private static async previewPicture(name: string): Promise<SpriteFrame | null> {
    const res = await App.loader.previewLoadRemote('remoteRes', name);
    return frameOf(res?.imlp());
  }

  private static async remotePicture(name: string): Promise<SpriteFrame | null> {
    const versions = App.config.cver;
    if (!Object.hasOwn(versions, name)) return null;
    const address = `remoteRes/${encodeURIComponent(name)}.jpg?ver=${encodeURIComponent(versions[name] ?? '')}`;
    return frameOf(await App.loader.loadRemote(address, true));
  }
}

function frameOf(asset: unknown): SpriteFrame | null {
  if (asset instanceof SpriteFrame) return asset;
  return asset instanceof Texture2D ? new SpriteFrame(asset) : null;
}

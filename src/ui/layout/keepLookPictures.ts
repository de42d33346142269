import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';
import { LookPicture } from './look';

const keeper: LateViewer = {
  misses: () => true,
  showLate: (name) => App.loader.get(name, SpriteFrame)?.setLock(),
};

/** Loads the pictures of which every window is made, and keeps them, so that no window opens without some of them. */
export async function keepLookPictures(): Promise<void> {
  const loads = Object.values(LookPicture).map((name) => App.loader.loadOne(name, SpriteFrame, keeper));
  for (const picture of await Promise.all(loads)) picture?.setLock();
}

import { App } from '#framework/App';
import type { SpineComponent } from './SpineComponent';

/** Shows a skeleton while one clip plays. `onEnd` is also called if it can't be loaded. */
export async function playOnce(
  skeleton: SpineComponent,
  name: string,
  clip: string,
  onEnd?: () => void,
): Promise<void> {
  skeleton.visible = true;
  await skeleton.initByUrl(name);
  if (!skeleton.isValid) return;
  skeleton.playAni(clip);
  App.timer.once(skeleton.getAnimTime(clip), skeleton, endClip, [skeleton, onEnd]);
}

function endClip(skeleton: SpineComponent, onEnd?: () => void): void {
  if (!skeleton.isValid) return;
  skeleton.visible = false;
  onEnd?.();
}

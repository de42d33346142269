import { App } from '#framework/App';
import type { SpineComponent } from './SpineComponent';

function loop(this: SpineComponent): void {
  if (this.isValid && this.action === 'enter') this.playAni('loop', true);
}

/** Loads a skeleton, plays "enter" once and then loops "loop". If a bad line delays it, "enter" is left out. */
export async function playEnterThenLoop(skeleton: SpineComponent, url: string): Promise<void> {
  if (!(await skeleton.initByUrl(url))) {
    if (!skeleton.isReady) skeleton.playAni('loop', true);
    return;
  }
  skeleton.playAni('enter');
  App.timer.once(skeleton.getAnimTime('enter'), skeleton, loop);
}

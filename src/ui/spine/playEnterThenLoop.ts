import { App } from '#framework/App';
import type { SpineComponent } from './SpineComponent';

function loop(this: SpineComponent): void {
  if (this.isValid && this.action === 'enter') this.playAni('loop', true);
}

/** Loads a skeleton, plays "enter" once and then "loop" for ever. One that a bad line holds up comes without its entrance. */
export async function playEnterThenLoop(skeleton: SpineComponent, url: string): Promise<void> {
  if (!(await skeleton.initByUrl(url))) {
    if (!skeleton.isReady) skeleton.playAni('loop', true);
    return;
  }
  skeleton.playAni('enter');
  App.timer.once(skeleton.getAnimTime('enter'), skeleton, loop);
}

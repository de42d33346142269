import type { SpineComponent } from './SpineComponent';

/** Loops a clip, and goes on when it does so already. Without a skeleton or a clip it is hidden. */
export function loopClip(skeleton: SpineComponent, name: string | undefined, clip: string | undefined): void {
  skeleton.visible = !!name && !!clip;
  if (!name || !clip) skeleton.stopAni();
  else if (skeleton.spineUrl !== name || skeleton.action !== clip || skeleton.isPause) {
    void skeleton.initByUrl(name);
    skeleton.playAni(clip, true);
  }
}

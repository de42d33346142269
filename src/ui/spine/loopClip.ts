import type { SpineComponent } from './SpineComponent';

/** Loops a clip. If it is looping already, it just goes on. Without a skeleton or a clip the component is hidden. */
export function loopClip(skeleton: SpineComponent, name: string | undefined, clip: string | undefined): void {
  skeleton.visible = !!name && !!clip;
  if (!name || !clip) skeleton.stopAni();
  else if (skeleton.spineUrl !== name || skeleton.action !== clip || skeleton.isPause) {
    void skeleton.initByUrl(name);
    skeleton.playAni(clip, true);
  }
}

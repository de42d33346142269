import type { SpineComponent } from '#ui/spine/SpineComponent';

/** An effect that is fetched only when it is first played. */
export function playOnce(effect: SpineComponent, url: string, clip: string): void {
  void effect.initByUrl(url);
  effect.playAni(clip);
}

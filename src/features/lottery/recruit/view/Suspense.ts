import { App } from '#framework/App';
import { onReset } from '#framework/modules/singletons';
import type { SpineComponent } from '#ui/spine/SpineComponent';

/** One skeleton's part in an effect. */
export interface Act {
  skeleton: SpineComponent;
  /** The animation; left out, the one that the skeleton shows already. */
  name?: string;
  clip: string;
  isLooping?: boolean;
}

const LOAD_PATIENCE_MS = 3000;

const playing = new Set<Suspense>();
onReset(() => playing.clear());

export const isInSuspense = () => playing.size > 0;

/** The effect between a draw and its result. It always ends, and once: by itself, by `end`, or when nothing loads. */
export class Suspense {
  private onEnd: (() => void) | undefined;

  /** It ends `leadMs` before its longest animation does. */
  play(acts: readonly Act[], leadMs: number, onEnd: () => void): void {
    this.end();
    this.onEnd = onEnd;
    playing.add(this);
    App.timer.once(LOAD_PATIENCE_MS, this, this.end);
    void Promise.all(acts.map(({ skeleton, name }) => name && skeleton.initByUrl(name))).then(() => {
      if (this.onEnd !== onEnd) return;
      for (const { skeleton, clip, isLooping } of acts) skeleton.playAni(clip, isLooping);
      const lengthMs = Math.max(...acts.map(({ skeleton, clip }) => skeleton.getAnimTime(clip)));
      App.timer.once(Math.max(1, lengthMs - leadMs), this, this.end);
    });
  }

  end(): void {
    const { onEnd } = this;
    this.onEnd = undefined;
    playing.delete(this);
    App.timer.clearAll(this);
    onEnd?.();
  }
}

import type { AudioClip } from '#engine/audio/AudioClip';
import { AudioSource } from '#engine/audio/AudioSource';
import { App } from '../App';

/** Plays one sound effect at a time and reports its end. */
export class AudioEffectComp extends AudioSource {
  /** Called at the end with the number of the effect. */
  onComplete: ((aeid: number) => void) | null = null;
  /** The number of the effect that is playing. */
  aeid = 0;
  private _clipStore: AudioClip | null = null;

  override playOneShot(clip: AudioClip | null, volumeScale = 1): void {
    this._clipStore = clip;
    if (!clip) {
      this.complete();
      return;
    }
    App.timer.once(clip.duration * 1000, this, this.complete);
    super.playOneShot(clip, volumeScale);
  }

  /** Ends the sound and gives the clip back. With `isForced` the clip is dropped for good. */
  override release(isForced = false): this {
    App.timer.clear(this, this.complete);
    this.stop();
    if (this._clipStore) App.loader.releaseAsset(this._clipStore, isForced);
    this._clipStore = null;
    return this;
  }

  clear(): void {
    this.release();
  }

  /** Does nothing, as effects always play at their normal speed. */
  setRate(_rate: number): void {}

  override onNXDestroy(): void {
    this.release(true);
  }

  private complete(): void {
    this.onComplete?.(this.aeid);
  }
}

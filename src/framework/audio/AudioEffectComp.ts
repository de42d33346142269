import type { AudioClip } from '#engine/audio/AudioClip';
import { AudioSource } from '#engine/audio/AudioSource';
import { App } from '../App';

/** Plays one sound effect at a time and tells when it is over. */
export class AudioEffectComp extends AudioSource {
  /** Gets the number of the effect that has been played. */
  onComplete: ((aeid: number) => void) | null = null;
  /** The number of the effect that it plays. */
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

  /** Ends the sound and gives the clip back. `force` gives it back for good. */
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

  /** Sounds keep their own speed. */
  setRate(_rate: number): void {}

  override onNXDestroy(): void {
    this.release(true);
  }

  private complete(): void {
    this.onComplete?.(this.aeid);
  }
}

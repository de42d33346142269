import { AudioClip } from '#engine/audio/AudioClip';
import { AudioSource } from '#engine/audio/AudioSource';
import { App } from '../App';
import { LaunchHooks } from '../launch/LaunchHooks';
import { COMMON_SOUNDS } from './Sounds';

/** Plays one piece of music. If others are requested while one is loading, the last one is played. */
export class MusicPlayer extends AudioSource {
  /** While this is false no music starts, though it may be loaded. */
  switch = true;
  onComplete: (() => void) | null = null;
  private _progress = 0;
  private _isLoading = false;
  private _nextUrl: string | undefined;
  private _url = '';
  /** The second at which each piece was stopped. */
  private readonly places = new Map<string, number>();

  override start(): void {
    this.on(AudioSource.ENDED, this, this.tellComplete);
  }

  /** How much has been played, from 0 to 1. Without a clip, the last known value. */
  get progress(): number {
    if (this.duration > 0) this._progress = this.currentTime / this.duration;
    return this._progress;
  }
  set progress(share: number) {
    this._progress = share;
    this.currentTime = share * this.duration;
  }

  override play(): void {
    if (this.switch) super.play();
  }

  /**
   * Loads music and starts it. `before` is called just before the start. False when it can't be loaded: then the
   * present music goes on.
   */
  async load(url: string, before?: () => void): Promise<boolean> {
    if (this._isLoading) {
      this._nextUrl = url;
      return true;
    }
    this._isLoading = true;
    if (LaunchHooks.beforeMusic) await LaunchHooks.beforeMusic();
    const loaded = await App.loader.loadOne(url, AudioClip);
    this._isLoading = false;
    if (loaded && COMMON_SOUNDS.has(url)) loaded.setLock();
    const next = this._nextUrl;
    this._nextUrl = undefined;
    if (next !== undefined) return this.load(next, before);
    if (!loaded || !this.isValid) return false;
    before?.();
    this.release();
    this._url = url;
    this.clip = loaded.imlp();
    // Continues where it was stopped, as players would hear its beginning after every battle otherwise.
    if (this.loop) this.currentTime = this.places.get(url) ?? 0;
    this.play();
    return true;
  }

  /** Does nothing, as music always plays at its normal speed. */
  setRate(_rate: number): void {}

  /** The samples of a sound played at `rate` times its speed. */
  getPCMDataByRate(buffer: Float32Array, rate: number): Float32Array {
    const { length } = buffer;
    return Float32Array.from({ length: Math.floor(length / rate) }, (_, i) => {
      const at = i * rate;
      const from = Math.floor(at);
      const [value, next] = [buffer[from], buffer[Math.min(from + 1, length - 1)]];
      return value + (next - value) * (at - from);
    });
  }

  /** Ends the music and gives its clip back. */
  override release(isForced = false): this {
    const { clip } = this;
    if (clip) this.places.set(this._url, this.currentTime);
    this.clip = null;
    if (clip) App.loader.releaseAsset(clip, isForced);
    return this;
  }

  override onNXDestroy(): void {
    this.release(true);
  }

  private tellComplete(): void {
    this.onComplete?.();
  }
}

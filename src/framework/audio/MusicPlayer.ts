import { AudioClip } from '#engine/audio/AudioClip';
import { AudioSource } from '#engine/audio/AudioSource';
import { App } from '../App';
import { LaunchHooks } from '../launch/LaunchHooks';
import { COMMON_SOUNDS } from './Sounds';

/** Plays one piece of music. Asked for several while one loads, it ends with the last. */
export class MusicPlayer extends AudioSource {
  /** Off: nothing starts, though it may load. */
  switch = true;
  onComplete: (() => void) | null = null;
  private _progress = 0;
  private _isLoading = false;
  private _nextUrl: string | undefined;
  private _url = '';
  /** The second at which each piece was left. */
  private readonly places = new Map<string, number>();

  override start(): void {
    this.on(AudioSource.ENDED, this, this.tellComplete);
  }

  /** The share that has been played, 0 to 1; the last known one while there is no clip. */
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
   * `before` runs when the music is there, just before it starts. False when it can't be had: then the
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
    // After each of a hundred battles it would begin with the same bars.
    if (this.loop) this.currentTime = this.places.get(url) ?? 0;
    this.play();
    return true;
  }

  /** Music keeps its own speed. */
  setRate(_rate: number): void {}

  /** The samples of a sound that is played `rate` times as fast. */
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

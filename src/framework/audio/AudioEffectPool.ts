import { AudioClip } from '#engine/audio/AudioClip';
import { Node } from '#engine/scene/Node';
import { App } from '../App';
import { PlatformInfo } from '../device/PlatformInfo';
import type { ResBase } from '../loader/ResBase';
import { AudioEffectComp } from './AudioEffectComp';
import { COMMON_SOUNDS } from './Sounds';

const LAST_ID = 800000;
/** Effects with a lower volume than this aren't played. */
const SILENT = 0.01;

/** Plays short sounds, up to a limited number at once. Each gets a number with which it can be ended. */
export class AudioEffectPool {
  readonly MAX_EFFECTS = PlatformInfo.IOS ? 6 : 10;
  /** Idle players, to be used again. */
  readonly pool: AudioEffectComp[] = [];
  /** The players by the number of their effect. The value is null while one is just starting. */
  readonly effects = new Map<number, AudioEffectComp | null>();
  private readonly endings = new Map<number, () => void>();
  private readonly paths = new Map<number, string>();
  private _switch = true;
  private isPaused = false;
  private _volume = 1;
  private _aeId = 0;

  /** The players are added to `parent`. */
  constructor(private readonly parent: Node) {}

  get switch(): boolean {
    return this._switch;
  }
  /** Switching it off ends all sounds and refuses new ones. */
  set switch(isOn: boolean) {
    this._switch = isOn;
    if (!isOn) this.stop();
  }

  get volume(): number {
    return this._volume;
  }
  set volume(volume: number) {
    this._volume = volume;
    for (const player of this.effects.values()) if (player) player.volume = volume;
  }

  getAeId(): number {
    if (this._aeId === LAST_ID) this._aeId = 1;
    return ++this._aeId;
  }

  /**
   * Returns the effect's number, or undefined when it is refused: too many at once, switched off or silent. `onEnd` is
   * called at the end of the sound, or at once if there is none.
   */
  playEffect(path: string, onEnd?: () => void): number | undefined {
    const isHeard = !!path && this._switch && this._volume > SILENT;
    if (isHeard && this.effects.size >= this.MAX_EFFECTS) this.makeRoomFor(path);
    const isRefused = !isHeard || this.effects.size >= this.MAX_EFFECTS;
    if (isRefused) {
      if (onEnd) App.timer.callLater(this, onEnd);
      return undefined;
    }
    const id = this.getAeId();
    if (onEnd) this.endings.set(id, onEnd);
    this.paths.set(id, path);
    const loaded = App.loader.get(path, AudioClip);
    if (loaded) this.start(id, loaded);
    else void this.loadAndPlay(path, id);
    return id;
  }

  /** An effect that is loading has no place and can't be ended. If sound is off by its arrival, it isn't played. */
  async loadAndPlay(path: string, id: number): Promise<void> {
    const loaded = await App.loader.loadOne(path, AudioClip);
    if (!loaded || !this._switch || this.isPaused) {
      this.tellEnd(id);
      return;
    }
    if (!this.parent.isValid) return;
    if (COMMON_SOUNDS.has(path)) loaded.setLock();
    this.start(id, loaded);
  }

  playByClip(id: number, clip: AudioClip): void {
    if (!this.effects.has(id)) return;
    const player = this.pool.pop() ?? this.createPlayer();
    this.parent.addChildLast(player);
    this.effects.set(id, player);
    player.aeid = id;
    player.playOnAwake = false;
    player.loop = false;
    player.volume = this._volume;
    player.playOneShot(clip);
  }

  /** Ends an effect and frees its place. */
  put(id: number): void {
    const player = this.effects.get(id);
    if (!this.effects.delete(id)) return;
    if (player) {
      player.release();
      player.removeSelf();
      this.pool.push(player);
    }
    this.tellEnd(id);
  }

  stop(): void {
    for (const id of [...this.effects.keys()]) this.put(id);
  }

  /** Resumes the paused sounds. */
  play(): void {
    this.isPaused = false;
    if (!this._switch || this._volume < SILENT) return;
    for (const player of this.effects.values()) player?.play();
  }

  pause(): void {
    this.isPaused = true;
    for (const player of this.effects.values()) player?.pause();
  }

  /** If the places are full, ends the oldest of several equal sounds, so that a new one is heard among many blows. */
  private makeRoomFor(path: string): void {
    const ids = [...this.effects.keys()];
    const sounds = ids.map((id) => this.paths.get(id));
    const repeated = sounds.findIndex((sound, index) => sounds.indexOf(sound, index + 1) > 0);
    if (repeated >= 0 && !sounds.includes(path)) this.put(ids[repeated] as number);
  }

  private start(id: number, clip: ResBase<AudioClip>): void {
    this.effects.set(id, null);
    this.playByClip(id, clip.imlp());
  }

  private createPlayer(): AudioEffectComp {
    const player = new Node('AudioEffect').addComponent(AudioEffectComp);
    player.onComplete = (id) => this.put(id);
    return player;
  }

  private tellEnd(id: number): void {
    const onEnd = this.endings.get(id);
    this.endings.delete(id);
    this.paths.delete(id);
    onEnd?.();
  }
}

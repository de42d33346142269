import { clamp } from '#framework/core/numbers';
import { component } from '../scene/ClassRegistry';
import { EventfulComponent } from '../scene/EventfulComponent';
import type { AudioClip } from './AudioClip';
import { AudioSystem } from './AudioSystem';
import type { Voice } from './Speaker';

/**
 * Plays a clip, and one-shot sounds over it. Time is counted by the game's frames, so that sounds also end on a host
 * without sound.
 */
@component('AudioSource')
export class AudioSource extends EventfulComponent {
  /** Event: the clip has ended. */
  static readonly ENDED = 'ended';

  loop = false;
  playOnAwake = false;
  private _clip: AudioClip | null = null;
  private _volume = 1;
  private _playing = false;
  private time = 0;
  private voice: Voice | null = null;
  private readonly shots: OneShot[] = [];

  get clip(): AudioClip | null {
    return this._clip;
  }
  /** Setting it stops the present clip. */
  set clip(clip: AudioClip | null) {
    if (this._clip === clip) return;
    this.stop();
    this._clip = clip;
  }

  /** 0 to 1. */
  get volume(): number {
    return this._volume;
  }
  set volume(volume: number) {
    this._volume = clamp(volume, 0, 1);
    this.voice?.setVolume(this._volume);
    for (const shot of this.shots) shot.voice?.setVolume(this._volume * shot.scale);
  }

  get playing(): boolean {
    return this._playing;
  }

  /** Seconds. */
  get duration(): number {
    return this._clip?.duration ?? 0;
  }

  get currentTime(): number {
    return this.time;
  }
  set currentTime(seconds: number) {
    this.time = clamp(seconds, 0, this.duration);
    if (this._playing) this.sound();
  }

  override onEnable(): void {
    if (this.playOnAwake) this.play();
  }

  override onDisable(): void {
    this.pause();
  }

  override onNXDestroy(): void {
    this.stop();
  }

  override update(dt: number): void {
    for (const shot of [...this.shots]) {
      if (!shot.voice) continue;
      shot.time += dt;
      if (shot.time >= shot.clip.duration) this.shots.splice(this.shots.indexOf(shot), 1);
    }
    if (!this._playing) return;
    this.time += dt;
    if (this.time < this.duration) return;
    if (this.loop && this.duration > 0) {
      this.time %= this.duration;
      return;
    }
    this.stop();
    this.events.event(AudioSource.ENDED, this);
  }

  /** Plays the clip, or goes on after a pause, including one-shot sounds. */
  play(): void {
    for (const shot of this.shots) shot.voice ??= this.soundShot(shot);
    if (!this._clip || this._playing) return;
    this._playing = true;
    this.sound();
  }

  pause(): void {
    this._playing = false;
    this.silence();
    for (const shot of this.shots) {
      shot.voice?.stop();
      shot.voice = null;
    }
  }

  /** Stops the clip. The next call of `play` starts at its beginning. */
  stop(): void {
    this.pause();
    this.time = 0;
    this.shots.length = 0;
  }

  playOneShot(clip: AudioClip, volumeScale = 1): void {
    const shot: OneShot = { clip, scale: volumeScale, time: 0, voice: null };
    shot.voice = this.soundShot(shot);
    this.shots.push(shot);
  }

  private sound(): void {
    this.silence();
    const { sound } = this._clip as AudioClip;
    this.voice = AudioSystem.speaker.play(sound, { volume: this._volume, isLoop: this.loop, from: this.time });
  }

  private soundShot({ clip, scale, time }: OneShot): Voice {
    return AudioSystem.speaker.play(clip.sound, { volume: this._volume * scale, isLoop: false, from: time });
  }

  private silence(): void {
    this.voice?.stop();
    this.voice = null;
  }
}

/** A sound that plays over the clip. Without a voice it is paused. */
interface OneShot {
  clip: AudioClip;
  scale: number;
  time: number;
  voice: Voice | null;
}

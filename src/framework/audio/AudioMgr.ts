import { AudioClip } from '#engine/audio/AudioClip';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { App } from '../App';
import { AudioEffectPool } from './AudioEffectPool';
import { MusicPlayer } from './MusicPlayer';
import { soundPath } from './Sounds';

/** The settings as the device stores them. The login writes them when there are none. */
export interface AudioSettings {
  volume_music: number;
  volume_effect: number;
  switch_music: boolean;
  switch_effect: boolean;
}

/** Music that a scene or a battle has requested. The last request is played. */
interface WantedMusic {
  path: string;
  isBattle: boolean;
}

/**
 * The game's sound. Scenes stack their music: that of the last opened scene is played, and when it closes, the one
 * below goes on. Battle music replaces them until `resumeBGM`.
 */
@component('AudioMgr')
export class AudioMgr extends Component {
  static readonly SETTINGS_KEY = 'audioSettings';
  static readonly DEFAULTS: Readonly<AudioSettings> = {
    volume_music: 0.7,
    volume_effect: 1,
    switch_music: true,
    switch_effect: true,
  };

  private effects!: AudioEffectPool;
  private music!: MusicPlayer;
  private settings: AudioSettings = { ...AudioMgr.DEFAULTS };
  private readonly wanted: WantedMusic[] = [];
  /** The music that is playing or being loaded. */
  private heard = '';
  private isPaused = false;

  /** Reads the device's settings. The login calls it again when it has written them. */
  load(): this {
    this.effects ??= new AudioEffectPool(this.node);
    this.music ??= this.addComponent(MusicPlayer);
    this.music.loop = true;
    this.settings = readSettings();
    this.apply();
    return this;
  }

  get volumeMusic(): number {
    return this.settings.volume_music;
  }
  set volumeMusic(volume: number) {
    this.change({ volume_music: volume });
  }

  get volumeEffect(): number {
    return this.settings.volume_effect;
  }
  set volumeEffect(volume: number) {
    this.change({ volume_effect: volume });
  }

  get switchMusic(): boolean {
    return this.settings.switch_music;
  }
  set switchMusic(isOn: boolean) {
    this.change({ switch_music: isOn });
  }

  get switchEffect(): boolean {
    return this.settings.switch_effect;
  }
  set switchEffect(isOn: boolean) {
    this.change({ switch_effect: isOn });
  }

  /**
   * Plays a sound, given by its name or its asset. Returns the number for `putEffect`, which ends it early, or
   * undefined when it isn't played. `onEnd` is called at the end, or at once if it can't be heard.
   */
  playEffect(sound: string, onEnd?: () => void): number | undefined {
    return this.effects.playEffect(this.isPaused ? '' : soundPath(sound), onEnd);
  }

  putEffect(id: number | undefined): void {
    if (id !== undefined) this.effects.put(id);
  }

  /** Plays battle music until `resumeBGM` or `stopMusic`. */
  playMusicLoop(sound: string): void {
    this.dropBattleMusic();
    this.want(sound, true);
  }

  /** Stops all music until the next request. */
  stopMusic(): void {
    this.dropBattleMusic();
    this.heard = '';
    this.music.release();
  }

  playBGM(sound: string): void {
    this.want(sound, false);
  }

  stopBGM(sound: string): void {
    const path = soundPath(sound);
    let at = this.wanted.length - 1;
    while (at >= 0 && (this.wanted[at]?.isBattle || this.wanted[at]?.path !== path)) at--;
    if (at < 0) return;
    const wasHeard = at === this.wanted.length - 1;
    this.wanted.splice(at, 1);
    if (wasHeard) this.playWanted();
  }

  /** Returns from battle music to the music of the scene. */
  resumeBGM(): void {
    this.dropBattleMusic();
    this.playWanted();
  }

  pauseAll(): void {
    this.isPaused = true;
    this.effects.pause();
    this.music.switch = false;
    this.music.pause();
  }

  resumeAll(): void {
    this.isPaused = false;
    this.effects.play();
    this.music.switch = this.settings.switch_music;
    this.music.play();
  }

  private want(sound: string, isBattle: boolean): void {
    this.wanted.push({ path: soundPath(sound), isBattle });
    this.playWanted();
  }

  private dropBattleMusic(): void {
    const at = this.wanted.findIndex((each) => each.isBattle);
    if (at >= 0) this.wanted.splice(at, 1);
  }

  private playWanted(): void {
    const path = this.wanted.at(-1)?.path ?? '';
    if (path === this.heard) return;
    this.heard = path;
    if (path) void this.loadMusic(path);
    else this.music.release();
  }

  private async loadMusic(path: string): Promise<void> {
    const isPlayed = await this.music.load(path);
    // The scene may have closed while its music was loaded.
    if (isPlayed && !this.heard) this.music.release();
    if (!isPlayed) await this.waitForMusic();
  }

  /** Waits for music that only a bad line has kept away. After any other failure, a new request may load it. */
  private async waitForMusic(): Promise<void> {
    this.heard = '';
    const path = this.wanted.at(-1)?.path;
    const isWanted = () => !this.heard && path === this.wanted.at(-1)?.path;
    if (path && (await App.loader.loadPatiently(path, AudioClip, isWanted))) this.playWanted();
  }

  private change(settings: Partial<AudioSettings>): void {
    Object.assign(this.settings, settings);
    App.storage.set(AudioMgr.SETTINGS_KEY, this.settings, false);
    this.apply();
  }

  private apply(): void {
    const { volume_music, volume_effect, switch_music, switch_effect } = this.settings;
    this.effects.volume = volume_effect;
    this.effects.switch = switch_effect;
    this.music.volume = volume_music;
    this.music.switch = switch_music && !this.isPaused;
    if (this.music.switch) this.music.play();
    else this.music.pause();
  }
}

/** The settings stored on the device. A missing or damaged value is replaced by its default. */
function readSettings(): AudioSettings {
  const usual = AudioMgr.DEFAULTS;
  const stored = App.storage.getJson<object>(AudioMgr.SETTINGS_KEY, {}, false);
  const intact = Object.entries(stored).filter(
    ([name, value]) => typeof value === typeof usual[name as keyof AudioSettings],
  );
  return { ...usual, ...Object.fromEntries(intact) };
}

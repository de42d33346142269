import { component } from '../scene/ClassRegistry';
import { EventfulComponent } from '../scene/EventfulComponent';
import type { AnimationClip, WrapMode } from './AnimationClip';
import { AnimationState } from './AnimationState';

/**
 * Plays clips on its node, one at a time. Durations and events are the same without a screen.
 */
@component('Animation')
export class Animation extends EventfulComponent {
  /** Event: the last round of a clip has ended. One argument: its state. */
  static readonly FINISHED = 'finished';

  /** Plays the default clip as soon as the node is active. */
  playOnLoad = false;
  private _clips: AnimationClip[] = [];
  private _defaultClip: AnimationClip | null = null;
  private readonly states = new Map<string, AnimationState>();
  private current: AnimationState | null = null;

  get clips(): readonly AnimationClip[] {
    return this._clips;
  }
  set clips(clips: readonly AnimationClip[]) {
    this._clips = [...clips];
    this.states.clear();
  }

  /** The clip that plays by default: the first one, unless another was chosen. */
  get defaultClip(): AnimationClip | null {
    return this._defaultClip ?? this._clips[0] ?? null;
  }
  set defaultClip(clip: AnimationClip | null) {
    this._defaultClip = clip;
    if (clip && !this._clips.includes(clip)) this._clips.push(clip);
  }

  /** The state of the clip that is running or paused. */
  get playing(): AnimationState | null {
    return this.current?.isPlaying ? this.current : null;
  }

  override start(): void {
    if (this.playOnLoad && !this.playing) this.play();
  }

  override update(dt: number): void {
    const state = this.current;
    if (state?.step(dt)) this.events.event(Animation.FINISHED, state);
  }

  /** Adds a clip, which replaces one with the same name. */
  addClip(clip: AnimationClip, name: string = clip.name): AnimationState {
    clip.name = name;
    this._clips = [...this._clips.filter((each) => each.name !== name), clip];
    this.states.delete(name);
    return this.getState(name) as AnimationState;
  }

  /** The state of a clip; null when there is no such clip. */
  getState(name: string): AnimationState | null {
    let state = this.states.get(name) ?? null;
    const clip = this._clips.find((each) => each.name === name);
    if (!state && clip) {
      state = new AnimationState(clip, this.node);
      this.states.set(name, state);
    }
    return state;
  }

  /** Plays a clip from its beginning, by default `defaultClip`. If there is no such clip, nothing changes. */
  play(name: string | undefined = this.defaultClip?.name): AnimationState | null {
    const state = name === undefined ? null : this.getState(name);
    if (!state) return null;
    this.current?.stop();
    this.current = state;
    state.play();
    return state;
  }

  /** Plays the first clip in a loop. */
  playLoop(wrapMode: WrapMode = 'loop'): void {
    const clip = this._clips[0];
    const state = clip && this.getState(clip.name);
    if (!state) return;
    state.wrapMode = wrapMode;
    state.repeatCount = Infinity;
    this.play(state.clip.name);
  }

  /** Stops where the clip is, without an event. */
  stop(): void {
    this.current?.stop();
  }

  pause(): void {
    if (this.current) this.current.isPaused = true;
  }

  resume(): void {
    if (this.current) this.current.isPaused = false;
  }
}

import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { AnimationState } from '#engine/animation/AnimationState';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { defineClip } from '../animation/clips';

const CLIP = 'shake';

/** A short shake and a longer rest, so that it is noticed without being annoying. */
defineClip(CLIP, {
  duration: 1.6,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+angle': [
        [0, 0],
        [0.06, 8, 'sineInOut'],
        [0.16, -8, 'sineInOut'],
        [0.26, 6, 'sineInOut'],
        [0.36, -4, 'sineInOut'],
        [0.46, 0, 'sineInOut'],
      ],
    },
  },
});

/** Shakes its node, such as the chest of a reward that can be claimed. */
@component('Shake')
export class Shake extends Component {
  shakeAnimationState: AnimationState | null = null;
  /** The last call that came while the clip was loading. */
  loadedCallFunction: (() => void) | null = null;
  private clip: AnimationClip | null = null;

  /** Starts or stops the shaking of a node. */
  static set(target: Pick<Component, 'getComponent' | 'addComponent'>, isOn: boolean): void {
    const shake = target.getComponent(Shake);
    if (isOn) (shake ?? target.addComponent(Shake)).play();
    else shake?.stop();
  }

  override onLoad(): void {
    void this.loadClip();
  }

  override onNXDestroy(): void {
    if (this.clip) App.loader.releaseAsset(this.clip);
  }

  play(): void {
    if (this.shakeAnimationState) this.animation.play(CLIP);
    else this.loadedCallFunction = this.play;
  }

  /** Stops, and puts the node back in its place. */
  stop(): void {
    const state = this.shakeAnimationState;
    if (!state) {
      this.loadedCallFunction = this.stop;
      return;
    }
    state.setTime(0);
    state.sample();
    state.stop();
  }

  private get animation(): Animation {
    return this.getComponent(Animation) ?? this.addComponent(Animation);
  }

  private async loadClip(): Promise<void> {
    const res = await App.loader.loadOne(CLIP, AnimationClip);
    if (!res || !this.isValid) return;
    this.clip = res.imlp();
    this.shakeAnimationState = this.animation.addClip(this.clip);
    this.loadedCallFunction?.();
    this.loadedCallFunction = null;
  }
}

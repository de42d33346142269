import { Animation } from '#engine/animation/Animation';
import { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { STween } from '#framework/core/STween';
import type { BattlePopType } from './popKinds';

/** A number or word above a unit that plays its clip once, in real time. It comes from the room's pool. */
export class BattlePopItem extends Component {
  declare readonly type: BattlePopType;
  /** Moves the clip away from the item's own position. */
  declare readonly aside: Node;
  /** The node that is moved by the clip. */
  declare readonly anim: Node;
  /** True if it has a stack of its own, separate from other items of its kind. */
  isForemost = false;
  onComplete: ((pop: BattlePopItem) => void) | null = null;

  protected get animation(): Animation | null {
    return this.anim.getComponent(Animation);
  }

  pause(): void {
    this.animation?.pause();
  }

  resume(): void {
    this.animation?.resume();
  }

  /** Moves it away from its start in addition to its clip. */
  drift(x: number, y: number, ms: number): void {
    const { aside } = this;
    STween.to(aside, x ? { x: aside.x + x, y: aside.y + y } : { y: aside.y + y }, ms, 'quadOut');
  }

  disposeObj(): void {
    STween.clearAll(this.aside);
    this.isForemost = false;
    this.onComplete = null;
    this.animation?.stop();
    App.timer.clear(this, this.complete);
  }

  protected play(): void {
    const clip = this.animation?.play()?.clip;
    App.timer.once(clip ? (clip.duration / clip.speed) * 1000 : 0, this, this.complete);
  }

  protected complete(): void {
    this.onComplete?.(this);
  }
}

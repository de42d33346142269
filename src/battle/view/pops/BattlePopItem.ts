import { Animation } from '#engine/animation/Animation';
import { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { STween } from '#framework/core/STween';
import type { BattlePopType } from './popKinds';

/** Something that pops up over a unit and plays its clip once, in real time. It comes from the room's pool. */
export class BattlePopItem extends Component {
  declare readonly type: BattlePopType;
  /** Holds the clip where it is shown, beside the pop's own place. */
  declare readonly aside: Node;
  /** The node that the clip moves. */
  declare readonly anim: Node;
  /** Told apart from the other pops of its kind, which have a stack of their own. */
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

  /** Leads it away from where it began, beside what its clip does. */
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

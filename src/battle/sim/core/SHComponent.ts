import type { SHSceneTimer } from './SHSceneTimer';
import type { SNode } from './SNode';

/**
 * Base class of everything that acts in a battle by itself. A component starts when it is added, is enabled one step of
 * the clock later, and is updated from the next step on.
 */
export abstract class SHComponent<Owner extends SNode = SNode> {
  owner!: Owner;
  timer!: SHSceneTimer;
  _enable = true;
  isInit = false;

  /** Called once, when the component is first added. */
  onAwake(): void {}

  /** Called each time the component is added. */
  onStart(): void {}

  onEnable(): void {}

  onDisable(): void {}

  /** Called at each step of the clock while the component is enabled. */
  onUpdate?(): void;

  get enable(): boolean {
    return this._enable;
  }

  /** Enabling calls `onEnable` at once, and again with the next step, when the updates begin. */
  set enable(value: boolean) {
    if (!value) {
      this.disable();
      return;
    }
    this._enable = true;
    this.onEnable();
    this.timer.frameOnce(1, this, this.enter);
  }

  /** Also removes the component's own entries from the clock. */
  disable(): void {
    this._enable = false;
    this.onDisable();
    this.timer.clearAll(this);
  }

  add(owner: Owner, timer: SHSceneTimer): void {
    this.owner = owner;
    this.timer = timer;
    this._enable = true;
    if (!this.isInit) {
      this.isInit = true;
      this.onAwake();
    }
    this.onStart();
    timer.frameOnce(1, this, this.enter);
  }

  private enter(): void {
    this.onEnable();
    if (!this.onUpdate) return;
    this.timer.clear(this, this.onUpdate);
    this.timer.frameLoop(1, this, this.onUpdate);
  }
}

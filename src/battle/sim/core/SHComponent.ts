import type { SHSceneTimer } from './SHSceneTimer';
import type { SNode } from './SNode';

/**
 * Base of everything that acts in a battle by itself. It starts when it is added, is enabled one step of the
 * clock later and updates from the step after that.
 */
export abstract class SHComponent<Owner extends SNode = SNode> {
  owner!: Owner;
  timer!: SHSceneTimer;
  _enable = true;
  isInit = false;

  /** Once, when it is first added. */
  onAwake(): void {}

  /** At every add. */
  onStart(): void {}

  onEnable(): void {}

  onDisable(): void {}

  /** Each step of the clock while enabled. */
  onUpdate?(): void;

  get enable(): boolean {
    return this._enable;
  }

  /** Enabling runs `onEnable` at once and again with the next step, when updates begin. */
  set enable(value: boolean) {
    if (!value) {
      this.disable();
      return;
    }
    this._enable = true;
    this.onEnable();
    this.timer.frameOnce(1, this, this.enter);
  }

  /** Its own entries on the clock are dropped. */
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

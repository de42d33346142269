import { Component } from '#engine/scene/Component';
import { FixedPool } from '../../sim/core/FixedPool';
import type { BattleRoom } from './BattleRoom';
import { PrefabPool, type ViewClass } from './PrefabPool';

/** The pool of a room, for small views and for objects whose `init` gets the room first. */
export class BattlePool extends FixedPool<BattleRoom> {
  private readonly prefabs = new PrefabPool();

  /** Registers the views for `getPrefab`. */
  init(classes: ViewClass | readonly ViewClass[]): boolean {
    return this.prefabs.init(classes);
  }

  getPrefab<T extends Component>(cls: ViewClass<T>): T | undefined {
    return this.prefabs.get(cls);
  }

  override recover(obj: unknown): void {
    if (obj instanceof Component) this.prefabs.recover(obj);
    else super.recover(obj);
  }

  clearPrefab(cls: ViewClass): void {
    this.prefabs.clear(cls);
  }

  override clearAll(): void {
    this.prefabs.clearAll();
    super.clearAll();
  }
}

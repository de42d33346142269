import { Component } from '#engine/scene/Component';
import { FixedPool } from '../../sim/core/FixedPool';
import type { BattleRoom } from './BattleRoom';
import { PrefabPool, type ViewClass } from './PrefabPool';

/** The pool of a room: objects, whose `init` gets the room first, and small views. */
export class BattlePool extends FixedPool<BattleRoom> {
  private readonly prefabs = new PrefabPool();

  /** Makes the views known that `getPrefab` will be asked for. */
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

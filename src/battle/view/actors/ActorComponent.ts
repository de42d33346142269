import type { BattlePool } from '../base/BattlePool';
import type { BattleRoom } from '../base/BattleRoom';
import type { BattleRoomTimer } from '../base/BattleRoomTimer';
import type { BattleActor } from './BattleActor';
import { EventComponent } from './EventComponent';

/**
 * One ability of an actor. Both stay together in the pool: `onAdd` runs once, `onClear` whenever the actor is returned,
 * and `refresh` when the component is requested again.
 */
export class ActorComponent<Actor extends BattleActor = BattleActor> extends EventComponent {
  /** Set by `add`. */
  declare actor: Actor;
  #isActive = true;

  refresh?(): void;
  protected onAdd?(actor: Actor): void;
  protected onActive?(isActive: boolean): void;
  protected onClear?(): void;
  protected onRemove?(): void;

  get room(): BattleRoom {
    return this.actor.room;
  }

  get timer(): BattleRoomTimer {
    return this.room.timer;
  }

  get poolMgr(): BattlePool {
    return this.room.poolMgr;
  }

  get active(): boolean {
    return this.#isActive;
  }
  set active(isActive: boolean) {
    this.#isActive = isActive;
    this.onActive?.(isActive);
  }

  add(actor: Actor): void {
    this.actor = actor;
    this.onAdd?.(actor);
  }

  /** Cancels the component's delays and listeners. */
  clearData(): void {
    this.#isActive = true;
    this.onClear?.();
    this.timer.clearAll(this);
    this.offAll();
  }

  remove(): void {
    this.onRemove?.();
    this.clearData();
  }
}

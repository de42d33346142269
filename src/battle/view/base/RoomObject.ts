import { EventDispatcher, type EventHandler } from '#framework/core/EventDispatcher';
import type { BattlePool } from './BattlePool';
import type { BattleRoom } from './BattleRoom';
import type { BattleRoomTimer } from './BattleRoomTimer';
import type { RoomTimerHandler, TimerCaller } from './RoomTimerHandler';

/** Base class of a room's invisible objects: skill views, states of units and effect players. They are pooled. */
export class RoomObject<Room extends BattleRoom = BattleRoom> extends EventDispatcher {
  /** Set by `init`, which the room's pool calls. */
  declare room: Room;
  readonly #handlers = new Set<RoomTimerHandler>();

  /** Gets the pool's arguments after the class. */
  protected onInit?(...args: unknown[]): void;
  protected onDispose?(): void;
  protected onDestroy?(): void;

  get timer(): BattleRoomTimer {
    return this.room.timer;
  }

  get poolMgr(): BattlePool {
    return this.room.poolMgr;
  }

  init(room: Room, ...args: unknown[]): void {
    this.room = room;
    this.onInit?.(...args);
  }

  /** Adds a delay on the room's clock. `stop` pauses it, and the end of this object cancels it. */
  addTimer(ms: number, method: EventHandler, args?: readonly unknown[], cover = false): RoomTimerHandler | undefined {
    const handler = this.timer.once(ms, this, method, args, cover);
    if (handler) this.#handlers.add(handler);
    return handler;
  }

  /** The wait isn't cancelled with this object, unless the object is given as the caller. */
  WaitForMS(ms: number, caller?: TimerCaller): Promise<void> | undefined {
    return this.timer.WaitForMS(ms, caller);
  }

  stop(): void {
    for (const handler of this.#handlers) handler.stop = true;
  }

  resume(): void {
    for (const handler of this.#handlers) handler.stop = false;
  }

  cleanTimeHandler(handler: RoomTimerHandler): void {
    this.#handlers.delete(handler);
  }

  disposeObj(): void {
    this.room?.timer.clearAll(this);
    this.onDispose?.();
  }

  destroy(): void {
    this.room?.timer.clearAll(this);
    this.onDestroy?.();
  }
}

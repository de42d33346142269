import type { EventHandler } from '#framework/core/EventDispatcher';

/** An object that schedules calls on a room's clock. */
export type TimerCaller = object & {
  /** If true, the object's entries are dropped without a call. */
  readonly destroyed?: boolean;
  /** Called when one of the caller's entries is over. The entry is then reused for others. */
  cleanTimeHandler?(handler: RoomTimerHandler): void;
};

/** One entry on the clock of a room. */
export class RoomTimerHandler {
  repeat = false;
  /** If true, `delay` is in frames instead of ms. */
  userFrame = false;
  delay = 0;
  /** The time since the entry was made, and the time of its next run. */
  current = 0;
  currentDelay = 0;
  caller: TimerCaller | null = null;
  /** Null if the entry was cleared. */
  method: EventHandler | null = null;
  args: readonly unknown[] | null = null;
  /** True while the entry is paused. */
  stop = false;

  /** True if the entry runs at every step, whatever the speed. */
  get isFrameUpdate(): boolean {
    return this.userFrame && this.repeat && this.delay === 1;
  }

  clear(): void {
    this.caller?.cleanTimeHandler?.(this);
    this.caller = this.method = this.args = null;
    this.current = this.currentDelay = 0;
    this.stop = false;
  }
}

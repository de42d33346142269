import type { EventHandler } from '#framework/core/EventDispatcher';

/** Whoever schedules on a room's clock. */
export type TimerCaller = object & {
  /** Its entries are dropped, not run. */
  readonly destroyed?: boolean;
  /** Told when one of its entries is over. The entry serves somebody else from then on. */
  cleanTimeHandler?(handler: RoomTimerHandler): void;
};

/** One entry on the clock of a room. */
export class RoomTimerHandler {
  repeat = false;
  /** `delay` counts frames, not milliseconds. */
  userFrame = false;
  delay = 0;
  /** What has passed since the entry was made, and at which value of it the entry runs next. */
  current = 0;
  currentDelay = 0;
  caller: TimerCaller | null = null;
  /** Null when the entry has been cleared. */
  method: EventHandler | null = null;
  args: readonly unknown[] | null = null;
  /** No time passes for it. */
  stop = false;

  /** It runs at every step, whatever the speed. */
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

// biome-ignore lint/suspicious/noExplicitAny: timer methods name their own parameters
export type TimerMethod<Args extends unknown[] = any[]> = (...args: Args) => unknown;

/** The arguments for a timer's method. Their types follow from the method, so a wrong one doesn't compile. */
export type TimerArgs<Args extends unknown[]> = Readonly<NoInfer<Args>> | null;

/** Properties of a caller that the timer checks, if it has them. */
interface TimerCaller {
  /** The owner for which this helper object schedules calls. */
  _$_nx_caller?: TimerCaller;
  destroyed?: boolean;
}

/** One scheduled call. Without a method it is cleared, and the timer removes it later. */
export class TimerHandler {
  /** Order among entries with the same due time, used by derived clocks. */
  _gid = -1;
  /** Time stamp, used by derived clocks. */
  _stopwatch = 0;
  /** The speed factor by which a derived clock has calculated the present due time. */
  scale = 1;
  /** The fighter whose speed a derived clock applies to this entry. */
  unitId: string | null = null;
  repeat = false;
  /** Milliseconds, or frames when `userFrame` is true. */
  delay = 0;
  userFrame = false;
  isFrameUpdate = false;
  /** Due time: the number of a frame when `userFrame` is true, otherwise milliseconds of the timer's clock. */
  exeTime = 0;
  caller: unknown = null;
  method: TimerMethod | null = null;
  args: readonly unknown[] | null = null;
  jumpFrame = false;
  /** Caller and method as keys of the timer's index. They are kept when `clear` empties the entry. */
  keyCaller: unknown = null;
  keyMethod: TimerMethod | null = null;

  clear(): void {
    this.caller = null;
    this.method = null;
    this.args = null;
  }

  /** With `once` the entry is emptied before the call, so that the method can schedule itself again. */
  run(once: boolean): void {
    const caller = this.caller as TimerCaller | null;
    const receiver = caller?._$_nx_caller ?? caller;
    if (receiver?.destroyed === true) {
      this.clear();
      return;
    }
    const { method, args } = this;
    if (once) this.clear();
    if (!method) return;
    if (args) method.apply(receiver, args as unknown[]);
    else method.call(receiver);
  }
}

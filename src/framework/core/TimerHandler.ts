// biome-ignore lint/suspicious/noExplicitAny: timer methods name their own parameters
export type TimerMethod<Args extends unknown[] = any[]> = (...args: Args) => unknown;

/** What a timer calls its method with. The method says which, so a wrong argument does not compile. */
export type TimerArgs<Args extends unknown[]> = Readonly<NoInfer<Args>> | null;

/** What a timer looks at on a caller, when it has it. */
interface TimerCaller {
  /** An auxiliary object schedules on behalf of this owner. */
  _$_nx_caller?: TimerCaller;
  destroyed?: boolean;
}

/** One scheduled call. Without a method it is dead and is dropped from its timer's list later. */
export class TimerHandler {
  /** Order among equal due times, kept by clocks derived from the timer. */
  _gid = -1;
  /** Time stamp kept by clocks derived from the timer. */
  _stopwatch = 0;
  /** Speed factor with which a derived clock reckoned the present wait. */
  scale = 1;
  /** The unit whose speed a derived clock applies to the entry. */
  unitId: string | null = null;
  repeat = false;
  /** Milliseconds, or frames when `userFrame` is true. */
  delay = 0;
  userFrame = false;
  isFrameUpdate = false;
  /** Due time: a frame number when `userFrame` is true, else milliseconds of the timer's clock. */
  exeTime = 0;
  caller: unknown = null;
  method: TimerMethod | null = null;
  args: readonly unknown[] | null = null;
  jumpFrame = false;
  /** The pair under which the timer files the entry; it outlives `clear`. */
  keyCaller: unknown = null;
  keyMethod: TimerMethod | null = null;

  clear(): void {
    this.caller = null;
    this.method = null;
    this.args = null;
  }

  /** With `once` the entry is empty before the call, so that the method may schedule itself again. */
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

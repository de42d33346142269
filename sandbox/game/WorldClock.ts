import { DAY_MS, HOUR_MS, MINUTE_MS } from '#framework/core/durations';

export { DAY_MS, HOUR_MS, MINUTE_MS };

interface Job {
  time: number;
  run: () => void;
}

/** The first time after `time` at which the machine's clock strikes this hour. */
export function nextHour(time: number, hour: number): number {
  const next = new Date(time);
  next.setHours(hour, 0, 0, 0);
  if (next.getTime() <= time) next.setDate(next.getDate() + 1);
  return next.getTime();
}

/** The time of the local world in milliseconds, and what is to happen when. */
export class WorldClock {
  private aheadMs = 0;
  /** What is to happen, the earliest first. */
  private readonly jobs: Job[] = [];
  private running: Job | null = null;

  constructor(private readonly source: () => number) {}

  /** A job that runs late still sees its own time, so a week that is skipped passes day by day. */
  now(): number {
    return this.running?.time ?? this.source() + this.aheadMs;
  }

  at(time: number, run: () => void): void {
    this.jobs.push({ time, run });
    this.jobs.sort((a, b) => a.time - b.time);
  }

  daily(hour: number, run: () => void): void {
    this.at(nextHour(this.now(), hour), () => {
      this.daily(hour, run);
      run();
    });
  }

  turnOn(byMs: number): void {
    this.aheadMs += byMs;
  }

  /** Runs the jobs whose time has come, and says whether there were any. */
  runDue(onError: (error: unknown) => void): boolean {
    const until = this.now();
    let hasRun = false;
    for (let job = this.jobs[0]; job && job.time <= until; job = this.jobs[0]) {
      this.jobs.shift();
      this.running = job;
      hasRun = true;
      try {
        job.run();
      } catch (error) {
        onError(error);
      }
      this.running = null;
    }
    return hasRun;
  }
}

import { existsSync, readFileSync } from 'node:fs';

const SCHEDULE = '/proc/thread-self/schedstat';
const isKept = existsSync(SCHEDULE);

/** The processor time that this thread has had, whoever else uses the machine. Outside Linux, the clock's time. */
export function threadMs(): number {
  if (!isKept) return performance.now();
  // Has the kernel bring its count up to date.
  process.cpuUsage();
  return Number.parseInt(readFileSync(SCHEDULE, 'latin1'), 10) / 1e6;
}

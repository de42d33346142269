import { existsSync, openSync, readSync } from 'node:fs';

const SCHEDULE = '/proc/thread-self/schedstat';
// The file stays open: opening it takes longer than much of what is measured.
const file = existsSync(SCHEDULE) ? openSync(SCHEDULE, 'r') : null;
const line = Buffer.alloc(64);

/** The processor time that this thread has had, whoever else uses the machine. Outside Linux, the clock's time. */
export function threadMs(): number {
  if (file === null) return performance.now();
  // Has the kernel bring its count up to date.
  process.cpuUsage();
  const length = readSync(file, line, 0, line.length, 0);
  return Number.parseInt(line.toString('latin1', 0, length), 10) / 1e6;
}

const SPIN_MS = 60;
/** A core of one's own gives nearly all of the time. */
const FREE_SHARE = 0.9;

/** Whether others on this machine take so much of it that a time measured now says nothing. Takes a moment. */
export function isBusy(): boolean {
  const start = performance.now();
  const before = process.cpuUsage();
  while (performance.now() < start + SPIN_MS);
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000 < (performance.now() - start) * FREE_SHARE;
}

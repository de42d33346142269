import { cpus } from 'node:os';

const LOOK_MS = 250;
/** With fewer cores idle, others slow us down even on a core of our own. */
const IDLE_SHARE = 0.5;

/** Whether others use so much of this machine that a time measured now says nothing. */
export async function isBusy(): Promise<boolean> {
  const start = performance.now();
  const before = idleMs();
  await new Promise((resolve) => setTimeout(resolve, LOOK_MS));
  return idleMs() - before < (performance.now() - start) * cpus().length * IDLE_SHARE;
}

const idleMs = () => cpus().reduce((sum, { times }) => sum + times.idle, 0);

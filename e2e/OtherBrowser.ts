import { spawn } from 'node:child_process';
import { installPrograms } from '../scripts/browser';
import type { PlayedPage } from './playThrough';

export interface Size {
  width: number;
  height: number;
}

/** A browser that Playwright can't drive as its players have it. It shows one page at a time. */
export interface OtherBrowser {
  page: PlayedPage;
  open(address: string, size: Size): Promise<unknown>;
  close(): Promise<void>;
}

/** Larger than any page that is looked at. */
const SCREEN = '-screen 0 1600x2000x24';

/** Runs a program on a screen that nobody sees; `packages` are Debian's, for the programs that it needs. */
export function startOnScreen(packages: Readonly<Record<string, string>>, command: readonly string[]) {
  installPrograms({ 'xvfb-run': 'xvfb', xauth: 'xauth', ...packages });
  const program = spawn('xvfb-run', ['-a', '-s', SCREEN, ...command], { detached: true });
  const ended = new Promise<void>((resolve) => program.once('exit', () => resolve()).once('error', () => resolve()));
  const kill = () => {
    // Ends the whole process group: the screen and all that the program has started.
    if (program.pid && program.exitCode === null && program.signalCode === null) process.kill(-program.pid);
  };
  // Also when the run breaks off or is ended from outside: a program left behind keeps its port from the next one.
  process.once('exit', kill);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => process.exit(1));
  const close = () => {
    kill();
    return ended;
  };
  return { program, ended, close };
}

import { spawn } from 'node:child_process';
import { startWorld } from '#sandbox/startWorld';
import { findBrowser, installedBrowser } from './browser';
import { devClient } from './devClient';

const PORT = Number(process.env.PORT || 8080);

const world = await startWorld(devClient, PORT).catch((error: NodeJS.ErrnoException) => {
  // Besides ports in use, Windows refuses some that it keeps for itself.
  if (error.syscall !== 'listen') throw error;
  console.log(`Port ${PORT} can't be used, so another one is. PORT=… chooses.`);
  return startWorld(devClient);
});
const { address } = world;
console.log(`\n  The game is at ${address}\n  Ctrl+C ends it.\n`);

const hasScreen = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
if (hasScreen && process.stdout.isTTY) await openWindow().catch((error: Error) => console.log(error.message));

/** Opens the game in a window shaped like a phone if a browser for it is installed: fetching one takes too long. */
async function openWindow(): Promise<void> {
  if (!installedBrowser()) return;
  const { path } = await findBrowser();
  const args = [`--app=${address}`, '--window-size=540,960'];
  if (process.getuid?.() === 0) args.push('--no-sandbox');
  const window = spawn(path, args, { detached: true, stdio: 'ignore' });
  window.on('error', (error) => console.log(`${path} does not start: ${error.message}`)).unref();
}

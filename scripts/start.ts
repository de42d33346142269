import { spawn } from 'node:child_process';
import { startWorld } from '#sandbox/startWorld';
import { findBrowser } from './browser';
import { devClient } from './devClient';

const PORT = Number(process.env.PORT || 8080);

const world = await startWorld(devClient, PORT).catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.log(`Port ${PORT} is taken; another one is used. (PORT=… chooses.)`);
  return startWorld(devClient);
});
const address = `${world.address}?gameid=local`;
console.log(`\n  The game is at ${address}\n  Ctrl+C ends it.\n`);

const hasScreen = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
if (hasScreen && process.stdout.isTTY) {
  const { path } = await findBrowser();
  spawn(path, [`--app=${address}`, '--window-size=540,960'], { detached: true, stdio: 'ignore' }).unref();
}

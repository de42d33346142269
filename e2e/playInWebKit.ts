import { spawn } from 'node:child_process';
import { writeFile } from 'node:fs/promises';
import { startWorld } from '#sandbox/startWorld';
import { builtClient } from './builtClient';
import { type PlayedPage, playThrough } from './playThrough';

declare global {
  interface Window {
    consoleErrors: string[];
  }
}

const PORT = 4477;
const PROGRAM = ['-a', 'WebKitWebDriver', `--port=${PORT}`];
const WINDOW = { width: 480, height: 960 };
const PATIENCE_MS = 300_000;
const TRIES = 100;
const TRY_MS = 200;

/** Sends a command to the browser; while its driver starts, again and again. */
async function ask<Answer>(command: string, body?: object, tries = 1): Promise<Answer> {
  try {
    const method = body ? 'POST' : 'GET';
    const answer = await fetch(`http://127.0.0.1:${PORT}/${command}`, { method, body: body && JSON.stringify(body) });
    const { value } = (await answer.json()) as { value: Answer & { message?: string } };
    if (!answer.ok) throw new Error(`WebKit refuses "${command}": ${value.message}`);
    return value;
  } catch (error) {
    if (tries === 1 || !(error instanceof TypeError)) throw error;
    await new Promise((resolve) => setTimeout(resolve, TRY_MS));
    return ask(command, body, tries - 1);
  }
}

function pageOf(session: string): PlayedPage {
  return {
    evaluate: (job, arg) =>
      ask(`${session}/execute/async`, {
        script: `const [arg, done] = arguments; Promise.resolve((${job})(arg)).then(done, (error) => done(String(error)));`,
        args: [arg ?? null],
      }),
    screenshot: async ({ path }) => writeFile(path, await ask<string>(`${session}/screenshot`), 'base64'),
    mouse: {
      click: (x, y) => {
        const move = { type: 'pointerMove', x: Math.round(x), y: Math.round(y) };
        const actions = [
          move,
          { type: 'pointerDown', button: 0 },
          { type: 'pause', duration: 50 },
          { type: 'pointerUp', button: 0 },
        ];
        return ask(`${session}/actions`, { actions: [{ type: 'pointer', id: 'mouse', actions }] });
      },
    },
  };
}

/** A new player enters the game in WebKit, on a screen that nobody sees. Tells what went wrong. */
export async function playInWebKit(): Promise<string[]> {
  const world = await startWorld(() => builtClient());
  const driver = spawn('xvfb-run', PROGRAM, { detached: true, stdio: 'ignore' });
  const missing = new Promise<never>((_, reject) => {
    const fail = () => reject(new Error('WebKit does not start. Debian: apt-get install webkit2gtk-driver xvfb'));
    driver.once('error', fail).once('exit', fail);
  });
  try {
    const capabilities = { alwaysMatch: { timeouts: { script: PATIENCE_MS, pageLoad: PATIENCE_MS } } };
    const { sessionId } = await Promise.race([missing, ask<{ sessionId: string }>('session', { capabilities }, TRIES)]);
    const session = `session/${sessionId}`;
    await ask(`${session}/window/rect`, WINDOW);
    await ask(`${session}/url`, { url: `${world.address}e2e/index.html?user=newcomer&gameid=local&play` });
    const page = pageOf(session);
    const errors: string[] = [];
    await page.evaluate(async () => {
      window.consoleErrors = [];
      console.error = (...words: unknown[]) => void window.consoleErrors.push(words.join(' '));
      while (!window.samplePage) await new Promise((resolve) => setTimeout(resolve, 100));
    }, null);
    await playThrough({ page, errors });
    return [...errors, ...(await page.evaluate(() => window.consoleErrors, null))];
  } finally {
    // With the screen and the browser that it has started.
    if (driver.pid && driver.exitCode === null) process.kill(-driver.pid);
    await world.close();
  }
}

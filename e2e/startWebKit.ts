import { writeFile } from 'node:fs/promises';
import { clickAt, keysOf } from './inputActions';
import { type OtherBrowser, type Size, startOnScreen } from './OtherBrowser';
import type { PlayedPage } from './playThrough';

const PORT = 4477;
const PATIENCE_MS = 300_000;
const TRIES = 100;
const TRY_MS = 200;

/** WebKit, which phones by Apple have, driven over WebDriver. */
export async function startWebKit(): Promise<OtherBrowser> {
  const packages = { WebKitWebDriver: 'webkit2gtk-driver' };
  const { close, ended } = startOnScreen(packages, ['WebKitWebDriver', `--port=${PORT}`]);
  const hasFailed = ended.then(() => Promise.reject(new Error("WebKit's driver does not start")));
  try {
    const capabilities = { alwaysMatch: { timeouts: { script: PATIENCE_MS, pageLoad: PATIENCE_MS } } };
    const started = ask<{ sessionId: string }>('session', { capabilities }, TRIES);
    const session = `session/${(await Promise.race([hasFailed, started])).sessionId}`;
    const page = pageOf(session);
    const open = async (address: string, size: Size) => {
      await ask(`${session}/url`, { url: address });
      await ask(`${session}/window/rect`, size);
      // The window's frame takes some of its size.
      const inner = await page.evaluate(() => ({ width: innerWidth, height: innerHeight }), null);
      const { width, height } = size;
      await ask(`${session}/window/rect`, { width: 2 * width - inner.width, height: 2 * height - inner.height });
    };
    return { page, open, close };
  } catch (error) {
    await close();
    throw error;
  }
}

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
    tapAt: (x, y) => ask(`${session}/actions`, { actions: [clickAt(x, y)] }),
    write: (text) => ask(`${session}/actions`, { actions: [keysOf(text)] }),
  };
}

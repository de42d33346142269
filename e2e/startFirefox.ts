import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { WebSocket } from 'ws';
import { clickAt, keysOf } from './inputActions';
import { type OtherBrowser, startOnScreen } from './OtherBrowser';
import type { PlayedPage } from './playThrough';

type Ask = <Result>(method: string, params: object) => Promise<Result>;

/** Firefox, driven over its own debugging port. Without a screen it would draw no 3D. */
export async function startFirefox(): Promise<OtherBrowser> {
  const profile = await mkdtemp(join(tmpdir(), 'firefox-'));
  const command = ['firefox-esr', '--no-remote', '--profile', profile, '--remote-debugging-port=0'];
  const { program, ended, close: end } = startOnScreen({ 'firefox-esr': 'firefox-esr' }, command);
  const close = async () => {
    await end();
    await rm(profile, { recursive: true, force: true, maxRetries: 10 });
  };
  const hasFailed = ended.then(() => Promise.reject(new Error('Firefox does not start')));
  const listens = new Promise<string>((resolve) => {
    for (const input of [program.stdout, program.stderr]) {
      createInterface({ input }).on('line', (line) => {
        const [address] = line.match(/(?<=BiDi listening on )\S+/) ?? [];
        if (address) resolve(address);
      });
    }
  });
  try {
    const ask = await connect(`${await Promise.race([hasFailed, listens])}/session`);
    await ask('session.new', { capabilities: {} });
    const { contexts } = await ask<{ contexts: { context: string }[] }>('browsingContext.getTree', {});
    const { context } = contexts[0];
    return {
      page: pageOf(ask, context),
      open: async (url, viewport) => {
        await ask('browsingContext.setViewport', { context, viewport });
        await ask('browsingContext.navigate', { context, url, wait: 'complete' });
      },
      close,
    };
  } catch (error) {
    await close();
    throw error;
  }
}

async function connect(address: string): Promise<Ask> {
  const socket = new WebSocket(address);
  await new Promise((resolve, reject) => socket.once('open', resolve).once('error', reject));
  const waiting = new Map<number, (reply: { result: never; message?: string }) => void>();
  socket.on('message', (text) => {
    const reply = JSON.parse(String(text));
    waiting.get(reply.id)?.(reply);
    waiting.delete(reply.id);
  });
  let id = 0;
  return (method, params) =>
    new Promise((resolve, reject) => {
      waiting.set(++id, ({ result, message }) => {
        if (result) resolve(result);
        else reject(new Error(`Firefox refuses "${method}": ${message}`));
      });
      socket.send(JSON.stringify({ id, method, params }));
    });
}

function pageOf(ask: Ask, context: string): PlayedPage {
  return {
    evaluate: async (job, arg) => {
      const { result, exceptionDetails } = await ask<{
        result?: { value: string };
        exceptionDetails?: { text: string };
      }>('script.callFunction', {
        // The result travels as text, so that any value comes back as it was.
        functionDeclaration: `async (arg) => JSON.stringify([await (${job})(JSON.parse(arg))])`,
        arguments: [{ type: 'string', value: JSON.stringify(arg ?? null) }],
        target: { context },
        awaitPromise: true,
      });
      if (!result) throw new Error(exceptionDetails?.text);
      return JSON.parse(result.value)[0];
    },
    screenshot: async ({ path }) => {
      const { data } = await ask<{ data: string }>('browsingContext.captureScreenshot', { context });
      await writeFile(path, data, 'base64');
    },
    tapAt: (x, y) => ask('input.performActions', { context, actions: [clickAt(x, y)] }),
    write: (text) => ask('input.performActions', { context, actions: [keysOf(text)] }),
  };
}

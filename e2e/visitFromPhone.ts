import type { Server } from 'node:http';
import { basename } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { slowness } from '#test/bench/slowness';

export interface PhoneVisit {
  /** The time from opening the address to the server choice. */
  choiceMs: number;
  /** The time from the press there to the main scene. */
  mainMs: number;
  /** How many kilobytes of each file have arrived by then. */
  kb: Record<string, number>;
}

const SCREEN = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 3 };
const BYTES_PER_SECOND = 9e6 / 8;
const LINE = { offline: false, latency: 85, downloadThroughput: BYTES_PER_SECOND, uploadThroughput: BYTES_PER_SECOND };
/** How many times slower such a phone is than the machine for which the budgets are written. */
const SLOWNESS = 4;
/** Where the button that enters the game lies on the phone's screen. */
const ENTER = [195, 670] as const;
const PRESS_EVERY_MS = 100;
const PATIENCE_MS = 120_000;
const pack = promisify(brotliCompress);

/** From now on files come packed, as `npm run build` leaves them for the content server. */
export function packAnswers(server: Server): void {
  const packed = new Map<unknown, Promise<Buffer>>();
  server.prependListener('request', ({ url }, response) => {
    const end = response.end.bind(response);
    response.setHeader('content-encoding', 'br');
    response.end = ((body: string | Uint8Array = '') => {
      // The key of a packed answer: a text itself, as the server list may differ each time, and the address of a file.
      const key = typeof body === 'string' ? body : url;
      // Packed in the background: a piece of music takes seconds, and the game server has to answer meanwhile.
      const content = packed.get(key) ?? pack(body);
      packed.set(key, content);
      void content.then((bytes) => end(bytes));
      return response;
    }) as typeof end;
  });
}

/** Enters the published game on a phone that is a few years old, `restMs` after the server choice has come. */
export async function visitFromPhone(browser: Browser, address: string, restMs: number): Promise<PhoneVisit> {
  const page = await browser.newPage(SCREEN);
  const line = await page.context().newCDPSession(page);
  await line.send('Network.enable');
  await line.send('Runtime.enable');
  await line.send('Network.emulateNetworkConditions', LINE);
  await line.send('Emulation.setCPUThrottlingRate', { rate: Math.max(1, SLOWNESS / (await slowness())) });
  const kb = countKb(line);
  await page.addInitScript(drawNoPixels);
  await page.addInitScript(sayMarks);
  // The page says it by itself. While it reads the game's code it answers no question, and an immediate press would come
  // after the notice that opens soon, with pictures of its own.
  const choice = page.waitForEvent('console', { predicate: (said) => said.text() === 'choice', timeout: PATIENCE_MS });
  await page.goto(address, { waitUntil: 'commit', timeout: PATIENCE_MS });
  await choice;
  await page.waitForTimeout(restMs);
  const press = () => void page.mouse.click(...ENTER).catch(() => {});
  press();
  // The first press may come before the button has been drawn. The presses end once the game answers.
  const pressing = setInterval(press, PRESS_EVERY_MS);
  page.once('websocket', () => clearInterval(pressing));
  const mainAt = await reached(page, 'main').finally(() => clearInterval(pressing));
  const choiceMs = await reached(page, 'choice');
  const mainMs = mainAt - choiceMs - restMs;
  await page.close();
  return { choiceMs, mainMs, kb };
}

/** When the game left this mark, in milliseconds since the page began to load. */
async function reached(page: Page, mark: string): Promise<number> {
  const entry = await page.waitForFunction((name) => performance.getEntriesByName(name)[0]?.startTime, mark, {
    polling: 50,
    timeout: PATIENCE_MS,
  });
  return Number(await entry.jsonValue());
}

/** Counts what arrives until the main scene. The game says when that is, as a busy page would tell it too late. */
function countKb(line: CDPSession): Record<string, number> {
  const kb: Record<string, number> = {};
  let isInMain = false;
  line.on('Runtime.consoleAPICalled', ({ args: [said] }) => {
    isInMain ||= said?.value === 'main';
  });
  const names = new Map<string, string>();
  line.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (!request.url.startsWith('data:')) names.set(requestId, basename(new URL(request.url).pathname));
  });
  line.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const name = names.get(requestId);
    if (name !== undefined && !isInMain) kb[name] = (kb[name] ?? 0) + encodedDataLength / 1000;
  });
  return kb;
}

/** Writes each mark of the game to the console as well. */
function sayMarks(): void {
  const mark = performance.mark.bind(performance);
  performance.mark = (name, options) => {
    console.debug(name);
    return mark(name, options);
  };
}

/** A graphics card that is only software would take the time that is measured. */
function drawNoPixels(): void {
  const { getContext } = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...args: never) {
    const context: RenderingContext | null = getContext.apply(this, args);
    if (context instanceof WebGL2RenderingContext) context.enable(context.RASTERIZER_DISCARD);
    return context;
  } as typeof getContext;
}

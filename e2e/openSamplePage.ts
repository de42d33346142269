import type { Browser, Page } from 'playwright-core';
import { world } from '#sandbox/game/acceptPlayer';
import type { FigurePage } from './FigurePage';
import { openPage } from './openPage';
import type { SamplePage } from './SamplePage';
import type { ShotPlayer } from './ShotPlayer';

declare global {
  interface Window {
    figurePage: FigurePage;
    samplePage: SamplePage;
    shotPlayer: ShotPlayer;
  }
}

/** Agent and server as the local channel gives them. */
const AGENT_AND_SERVER = '1_3';

/** The homestead's traces begin with it. Each login writes a dozen, and they tell nothing of a picture. */
const TRACE = '11111';

export const PHONE = { width: 720, height: 1280 };

export interface OpenedPage {
  page: Page;
  /** What the page's console has called an error so far, each text once. */
  errors: string[];
}

export interface PageOptions {
  viewport?: { width: number; height: number };
  /** Pixels of the picture for one of the page: without a graphics card every pixel takes its time. */
  scale?: number;
  /** The device's memory as the browser tells it; this machine's when left out. */
  memoryGb?: number;
  /** The player who enters the game when a sample asks for it. Each page needs its own, as a role has one client. */
  user?: string;
  /** The states of the sandbox that the user's role is in. */
  stages?: readonly string[];
  /** An entry of the sandbox's channels; "local" when left out. */
  channel?: string;
  /** Starts the game as a player sees it: a new one, unless `stages` are given. */
  isPlayed?: boolean;
  /** The first request for a file of this pattern fails. */
  lostOnce?: string;
}

/** The address of the sample page for this player, whose role exists from now on. */
export function addressFor(
  address: string,
  { user = 'sample', channel = 'local', isPlayed = false, stages }: PageOptions,
): string {
  const account = `${user}.${AGENT_AND_SERVER}`;
  if ((!isPlayed || stages) && !world.playerOf(account)) world.createPlayer(account, user, 1001, stages);
  return `${address}e2e/index.html?user=${encodeURIComponent(user)}&gameid=${channel}${isPlayed ? '&play' : ''}`;
}

/** Opens the page of the samples. What its console warns of is printed; errors are collected as well. */
export async function openSamplePage(
  browser: Browser,
  address: string,
  options: PageOptions = {},
): Promise<OpenedPage> {
  const { viewport = PHONE, scale = 1, memoryGb, lostOnce } = options;
  const errors: string[] = [];
  const said = new Set<string>();
  const page = await openPage(browser, { viewport, deviceScaleFactor: scale, hasTouch: true });
  if (memoryGb)
    await page.addInitScript((value) => Object.defineProperty(navigator, 'deviceMemory', { value }), memoryGb);
  if (lostOnce) await page.route(lostOnce, (route) => route.abort(), { times: 1 });
  // A loop that fails says the same in every frame.
  const sayOnce = (text: string) => {
    if (!said.has(text)) console.error(text);
    said.add(text);
  };
  const fail = (text: string) => {
    if (!said.has(text)) errors.push(text);
    sayOnce(text);
  };
  page.on('pageerror', (error) => fail(error.stack ?? String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') fail(`${message.text()} ${message.location().url}`);
    else if (message.type() === 'warning' && !message.text().startsWith(TRACE)) sayOnce(message.text());
  });
  await page.goto(addressFor(address, options));
  await page.waitForFunction(() => window.samplePage !== undefined, null, { polling: 20 });
  return { page, errors };
}

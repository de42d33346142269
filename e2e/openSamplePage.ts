import type { Browser, Page } from 'playwright-core';
import { world } from '#sandbox/game/acceptPlayer';
import type { SamplePage } from './page';

declare global {
  interface Window {
    samplePage: SamplePage;
  }
}

/** The role with which samples and views enter the game: user, agent and server as the local channel gives them. */
const ACCOUNT = 'player.1_3';

export interface OpenedPage {
  page: Page;
  /** What the page's console has called an error so far, each text once. */
  errors: string[];
}

/** Opens the page of the samples, or with "?play" the game as it is. Warnings and errors are printed. */
export async function openSamplePage(
  browser: Browser,
  address: string,
  viewport = { width: 720, height: 1280 },
  query = '',
): Promise<OpenedPage> {
  if (!query && !world.playerOf(ACCOUNT)) world.createPlayer(ACCOUNT, '令狐冲', 1);
  const errors: string[] = [];
  const said = new Set<string>();
  const page = await browser.newPage({ viewport });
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
    else if (message.type() === 'warning') sayOnce(message.text());
  });
  await page.goto(`${address}e2e/index.html${query}`);
  await page.waitForFunction(() => window.samplePage !== undefined, null, { timeout: 60_000 });
  return { page, errors };
}

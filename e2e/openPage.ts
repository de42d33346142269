import type { Browser, BrowserContextOptions, Page } from 'playwright-core';

/** So long that only a page that hangs runs into it, however busy the machine is. */
const PATIENCE_MS = 300_000;

/** An empty page of its own, which waits long enough for whatever it is asked for. */
export async function openPage(browser: Browser, options?: BrowserContextOptions): Promise<Page> {
  const page = await browser.newPage(options);
  page.context().setDefaultTimeout(PATIENCE_MS);
  return page;
}

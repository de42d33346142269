import type { Browser, Page } from 'playwright-core';
import type { SamplePage } from './page';

declare global {
  interface Window {
    samplePage: SamplePage;
  }
}

/** Opens the page of the samples. What its console warns of is printed; errors are collected as well. */
export async function openSamplePage(
  browser: Browser,
  address: string,
  viewport: { width: number; height: number },
): Promise<{ page: Page; errors: string[] }> {
  const errors: string[] = [];
  const page = await browser.newPage({ viewport });
  const fail = (text: string) => {
    // A loop that fails says the same in every frame.
    if (errors.includes(text)) return;
    errors.push(text);
    console.error(text);
  };
  page.on('pageerror', (error) => fail(error.stack ?? String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') fail(`${message.text()} ${message.location().url}`);
    else if (message.type() === 'warning') console.warn(message.text());
  });
  await page.goto(`${address}e2e/index.html`);
  await page.waitForFunction(() => window.samplePage !== undefined, null, { timeout: 60_000 });
  return { page, errors };
}

import type { OtherBrowser } from './OtherBrowser';
import { addressFor, type PageOptions, PHONE } from './openSamplePage';
import type { PlayedPage } from './playThrough';

declare global {
  interface Window {
    consoleErrors: string[];
  }
}

/** Opens the page of the samples as `openSamplePage` does, at the browser's own scale. */
export async function openElsewhere(
  { page, open }: OtherBrowser,
  address: string,
  options: PageOptions,
): Promise<{ page: PlayedPage; errors: string[] }> {
  await open(addressFor(address, options), options.viewport ?? PHONE);
  await page.evaluate(async () => {
    const errors: string[] = [];
    window.consoleErrors = errors;
    console.error = (...words: unknown[]) => void errors.push(words.join(' '));
    addEventListener('error', ({ message }) => errors.push(message));
    addEventListener('unhandledrejection', ({ reason }) => errors.push(String(reason)));
    while (!window.samplePage) await new Promise((resolve) => setTimeout(resolve, 100));
  }, null);
  const errors: string[] = [];
  const evaluate: PlayedPage['evaluate'] = async (job, arg) => {
    const result = await page.evaluate(job, arg);
    for (const error of await page.evaluate(() => window.consoleErrors.splice(0), null)) {
      if (!errors.includes(error)) console.error(error);
      errors.push(error);
    }
    return result;
  };
  return { page: { ...page, evaluate }, errors };
}

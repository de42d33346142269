import { mkdirSync } from 'node:fs';
import type { OpenedPage } from './openSamplePage';

/** Opens a sample or view and leaves its picture in e2e/out. Returns the errors that came up meanwhile. */
export async function takePicture({ page, errors }: OpenedPage, name: string, waitMs: number): Promise<string[]> {
  const before = errors.length;
  const opened = page.evaluate((wanted) => window.samplePage.open(wanted), name);
  await opened.catch((error: Error) => {
    errors.push(error.message);
    console.error(error.message);
  });
  await page.waitForTimeout(waitMs);
  mkdirSync('e2e/out', { recursive: true });
  await page.screenshot({ path: `e2e/out/${name}.png` });
  return errors.slice(before);
}

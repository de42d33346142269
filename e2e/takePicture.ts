import { mkdirSync } from 'node:fs';
import type { OpenedPage } from './openSamplePage';

const PATIENCE_MS = 30_000;

/** Opens a sample or view and leaves its picture in e2e/out. Returns the errors that came up meanwhile. */
export async function takePicture({ page, errors }: OpenedPage, name: string, waitMs = 0): Promise<string[]> {
  const before = errors.length;
  const opened = page.evaluate((wanted) => window.samplePage.open(wanted), name);
  const tooLong = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error(`${name} still loads or moves after ${PATIENCE_MS / 1000} s`)), PATIENCE_MS);
  });
  await Promise.race([opened, tooLong]).catch((error: Error) => {
    errors.push(error.message);
    console.error(error.message);
  });
  if (waitMs > 0) await page.waitForTimeout(waitMs);
  mkdirSync('e2e/out', { recursive: true });
  await page.screenshot({ path: `e2e/out/${name}.png` });
  return errors.slice(before);
}

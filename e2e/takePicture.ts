import { mkdirSync, writeFileSync } from 'node:fs';
import type { OpenedPage } from './openSamplePage';
import { shotSteps } from './shotSteps';

/** Opens a sample or UI id and leaves its picture in e2e/out. Returns the errors that came up meanwhile. */
export async function takePicture({ page, errors }: OpenedPage, name: string): Promise<string[]> {
  const before = errors.length;
  const [picture] = await page.evaluate((steps) => window.shotPlayer.play(steps), shotSteps(name));
  mkdirSync('e2e/out', { recursive: true });
  writeFileSync(`e2e/out/${name}.png`, picture?.address.split(',')[1] ?? '', 'base64');
  return errors.slice(before);
}

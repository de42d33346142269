import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import type { OpenedPage } from './openSamplePage';

/** A new player on the way into the game: what they press, and what has to be there then. */
const STEPS: { tap: string; next: string }[] = [
  { tap: 'UpdateNoticeWin/closeBtn', next: 'ChooseServerScene/enterBtn' },
  { tap: 'ChooseServerScene/enterBtn', next: 'CreateRoleScene/createBtn' },
  { tap: 'CreateRoleScene/createBtn', next: 'PlainMainScene' },
];
/** Views slide in; a tap on the way would miss. */
const SETTLE_MS = 800;

/** Plays from the first picture to the main scene with real presses, and leaves a picture of every step. */
export async function playThrough({ page, errors }: OpenedPage): Promise<void> {
  mkdirSync('e2e/out', { recursive: true });
  try {
    for (const [index, { tap, next }] of STEPS.entries()) {
      const at = await waitFor(page, tap);
      await page.screenshot({ path: `e2e/out/play-${index + 1}.png` });
      await page.mouse.click(at.x, at.y);
      await waitFor(page, next);
    }
  } catch (error) {
    errors.push(error instanceof Error ? error.message : String(error));
    console.error(error);
  }
  await page.screenshot({ path: `e2e/out/play-${STEPS.length + 1}.png` });
}

async function waitFor(page: Page, path: string): Promise<{ x: number; y: number }> {
  const isShown = (name: string) => window.samplePage.placeOf(name) !== null;
  await page.waitForFunction(isShown, path, { timeout: 30_000 }).catch(() => {
    throw new Error(`"${path}" did not appear; the last picture in e2e/out/play-*.png shows what did`);
  });
  await page.waitForTimeout(SETTLE_MS);
  const at = await page.evaluate((name) => window.samplePage.placeOf(name), path);
  if (!at) throw new Error(`"${path}" went away again`);
  return at;
}

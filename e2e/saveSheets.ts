import { mkdirSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import { openPage } from './openPage';
import type { Picture } from './ShotPlayer';

/** More pictures on one sheet would be too small to judge. */
const MOST_ON_A_SHEET = 10;
const MOST_IN_A_ROW = 5;

/**
 * Writes the pictures side by side, with their captions, to e2e/out/<name>.png, <name>-2.png and so on.
 * A name that ends in ".jpg" is a file for the documents: one small sheet, without captions.
 */
export async function saveSheets(browser: Browser, pictures: readonly Picture[], name: string): Promise<string[]> {
  mkdirSync('e2e/out', { recursive: true });
  const page = await openPage(browser);
  const files: string[] = [];
  const isForDocs = name.endsWith('.jpg');
  for (let first = 0; first < pictures.length; first += MOST_ON_A_SHEET) {
    const some = pictures.slice(first, first + MOST_ON_A_SHEET);
    const columns = Math.ceil(some.length / Math.ceil(some.length / MOST_IN_A_ROW));
    const figures = some.map(({ address, caption }) => {
      return `<div><img src="${address}">${isForDocs ? '' : `<p>${caption.replaceAll('<', '&lt;')}</p>`}</div>`;
    });
    await page.setContent(`
      <style>
        body { display: inline-grid; grid-template-columns: repeat(${columns}, min-content); gap: 0 8px; }
        body { margin: 0; background: #111; color: #eee; font: 14px/22px sans-serif; }
        img { display: block; }
        p { margin: 0; height: 22px; overflow: hidden; word-break: break-all; }
      </style>${figures.join('')}`);
    files.push(isForDocs ? name : `e2e/out/${name}${first ? `-${files.length + 1}` : ''}.png`);
    await page.locator('body').screenshot({ path: files.at(-1) });
  }
  return files;
}

import { mkdirSync } from 'node:fs';
import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';

const [sizes = '720x1280', waits = '0', ...names] = process.argv.slice(2);
const [world, browser] = await Promise.all([startWorld(builtClient), launchBrowser()]);
mkdirSync('/tmp/items', { recursive: true });
try {
  await Promise.all(
    sizes.split(',').map(async (size) => {
      const [width = 0, height = 0] = size.split('x').map(Number);
      const { page, errors } = await openSamplePage(browser, world.address, { width, height });
      for (const name of names) {
        const done = page.evaluate((wanted) => window.samplePage.open(wanted), name);
        await Promise.race([done, new Promise((resolve) => setTimeout(resolve, 20000))]).catch((e) =>
          console.error(String(e)),
        );
        for (const wait of waits.split('+')) {
          await page.waitForTimeout(Number(wait));
          await page.screenshot({ path: `/tmp/items/${name}-${size}${waits.includes('+') ? `-${wait}` : ''}.png` });
        }
      }
      console.log(size, errors.length, 'errors');
    }),
  );
} finally {
  await browser.close();
  await world.close();
}
process.exit();

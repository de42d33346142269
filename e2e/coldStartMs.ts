import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';

/** Until a player can press something, with an empty cache. The first of two visits warms up the world, not the page. */
export async function coldStartMs(): Promise<number> {
  const [world, browser] = await Promise.all([startWorld(builtClient), launchBrowser()]);
  try {
    let passed = 0;
    for (const user of ['first', 'second']) {
      const { page } = await openSamplePage(browser, world.address, { user, isPlayed: true });
      const arrival = await page.waitForFunction(() => {
        return window.samplePage.placeOf('ChooseServerScene/enterBtn') && performance.now();
      });
      passed = Number(await arrival.jsonValue());
      await page.close();
    }
    return passed;
  } finally {
    await browser.close();
    await world.close();
  }
}

import { startWorld } from '#sandbox/startWorld';
import { median } from '#test/bench/median';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';

const VISITS = 5;

/** Until a player can press something, with an empty cache: the median of some visits. The first warms up the world. */
export async function coldStartMs(): Promise<number> {
  const [world, browser] = await Promise.all([startWorld(() => builtClient()), launchBrowser()]);
  try {
    const times: number[] = [];
    for (let visit = 0; visit <= VISITS; visit++) {
      const { page } = await openSamplePage(browser, world.address, { user: `visitor${visit}`, isPlayed: true });
      const arrival = await page.waitForFunction(() => {
        return window.samplePage.placeOf('ChooseServerScene/enterBtn') && performance.now();
      });
      if (visit > 0) times.push(Number(await arrival.jsonValue()));
      await page.close();
    }
    return median(times);
  } finally {
    await browser.close();
    await world.close();
  }
}

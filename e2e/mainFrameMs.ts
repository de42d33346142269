import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';

/** What one frame of the main screen costs the script, with everything that moves on it. */
export async function mainFrameMs(): Promise<number> {
  const [world, browser] = await Promise.all([startWorld(() => builtClient()), launchBrowser()]);
  try {
    const { page } = await openSamplePage(browser, world.address);
    return await page.evaluate(async () => {
      const { samplePage } = window;
      await samplePage.goHome();
      return samplePage.frameMs();
    });
  } finally {
    await browser.close();
    await world.close();
  }
}

import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';

/** What one frame of the main screen, or of a sample over it, costs the script, with everything that moves on it. */
export async function mainFrameMs(sample?: string): Promise<number> {
  const [world, browser] = await Promise.all([startWorld(() => builtClient()), launchBrowser()]);
  try {
    const { page } = await openSamplePage(browser, world.address);
    return await page.evaluate(async (name) => {
      const { samplePage } = window;
      await samplePage.goHome();
      if (name) await samplePage.open(name);
      return samplePage.frameMs();
    }, sample);
  } finally {
    await browser.close();
    await world.close();
  }
}
